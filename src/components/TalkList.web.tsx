import {
  type CSSProperties,
  Fragment,
  type ReactElement,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';

import { moderateScale } from './ScreenSizing';
import type { TalkListProps } from './TalkList';

/** How far from its upper edge the list asks for more, in heights of its own. */
const NEAR = 2;

/**
 * Browsers keep the lower edge of a reversed column where it is, whatever is added above. The items stand
 * in it in the order in which they are read.
 */
export function TalkList<Item>({
  items,
  keyOf,
  renderItem,
  label,
  onOldest,
  ref,
}: TalkListProps<Item>) {
  const box = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({
    showNewest: () => box.current?.scroll({ top: 0, behavior: 'smooth' }),
  }));

  const look = () => {
    const { scrollTop, scrollHeight, clientHeight } = box.current!;
    const above = scrollHeight - clientHeight + scrollTop;
    // Nothing has a height while the screen is covered.
    if (clientHeight > 0 && above < clientHeight * NEAR) onOldest();
  };
  // The first page may leave room for more.
  useEffect(look);

  const numbers = useStretches(items.map(keyOf));
  const stretches = new Map<number, ReactElement[]>();
  for (let index = items.length - 1; index >= 0; index--) {
    const rows = stretches.get(numbers[index]) ?? [];
    const item = items[index];
    rows.push(<Fragment key={keyOf(item)}>{renderItem(item, index)}</Fragment>);
    stretches.set(numbers[index], rows);
  }
  return (
    <div ref={box} role="group" aria-label={label} tabIndex={0} onScroll={look} style={styles.box}>
      <div style={styles.content}>
        {[...stretches].map(([number, rows]) => (
          <div key={number} style={styles.stretch}>
            {rows}
          </div>
        ))}
      </div>
    </div>
  );
}

const LENGTH = 16;

/**
 * Numbers stretches of rows, so that the browser needn't look at each row in every frame. A row stays where
 * it is when others are added at either end.
 */
function useStretches(keys: string[]): number[] {
  const { current: known } = useRef(new Map<string, number>());
  const { current: lengths } = useRef(new Map<number, number>());
  const numbers: number[] = [];
  const place = (index: number, beside: number, way: 1 | -1) => {
    const isFull = (lengths.get(beside) ?? 0) >= LENGTH;
    const number = known.get(keys[index]) ?? (isFull ? beside + way : beside);
    if (!known.has(keys[index])) lengths.set(number, (lengths.get(number) ?? 0) + 1);
    known.set(keys[index], number);
    numbers[index] = number;
  };
  const first = Math.max(
    0,
    keys.findIndex((key) => known.has(key)),
  );
  for (let index = first; index < keys.length; index++) place(index, numbers[index - 1] ?? 0, -1);
  for (let index = first - 1; index >= 0; index--) place(index, numbers[index + 1], 1);
  return numbers;
}

const styles: Record<string, CSSProperties> = {
  box: {
    flex: 1,
    minHeight: 0,
    display: 'flex',
    flexDirection: 'column-reverse',
    overflowY: 'auto',
  },
  content: { paddingBlock: moderateScale(8) },
  // What is out of sight isn't drawn.
  stretch: { contentVisibility: 'auto', containIntrinsicHeight: 'auto 900px' },
};
