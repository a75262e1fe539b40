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
import { rowGrouping } from './rowGroups';
import type { TalkListProps } from './TalkList';

/** Older items load when the upper end is closer than this number of list heights. */
const NEAR = 2;

/**
 * Uses a column in reversed direction, in which browsers keep the scroll position when older items are
 * added above. Inside of it, the items are in reading order, so that screen readers read the oldest first.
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
    // The height is 0 while another screen covers the list.
    if (clientHeight > 0 && above < clientHeight * NEAR) onOldest();
  };
  // After each render, since the first items may not fill the screen.
  useEffect(look);

  const [numbersOf] = useState(rowGrouping);
  const numbers = numbersOf(items.map(keyOf));
  const groups = new Map<number, ReactElement[]>();
  for (let index = items.length - 1; index >= 0; index--) {
    const rows = groups.get(numbers[index]) ?? [];
    const item = items[index];
    rows.push(<Fragment key={keyOf(item)}>{renderItem(item, index)}</Fragment>);
    groups.set(numbers[index], rows);
  }
  return (
    <div ref={box} role="group" aria-label={label} tabIndex={0} onScroll={look} style={styles.box}>
      <div style={styles.content}>
        {[...groups].map(([number, rows]) => (
          <div key={number} style={styles.group}>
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
  // The browser doesn't draw items that aren't visible.
  group: { contentVisibility: 'auto', containIntrinsicHeight: 'auto 900px' },
};
