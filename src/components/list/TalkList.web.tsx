import {
  type CSSProperties,
  Fragment,
  type ReactElement,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';

import { moderateScale } from '../theme/ScreenSizing';
import { stretching } from './stretches';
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
    showNewest: () => box.current?.scroll({ top: 0 }),
  }));

  const look = () => {
    const { scrollTop, scrollHeight, clientHeight } = box.current!;
    const above = scrollHeight - clientHeight + scrollTop;
    // Nothing has a height while the screen is covered.
    if (clientHeight > 0 && above < clientHeight * NEAR) onOldest();
  };
  // The first page may leave room for more.
  useEffect(look);

  const [numbersOf] = useState(stretching);
  const numbers = numbersOf(items.map(keyOf));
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
