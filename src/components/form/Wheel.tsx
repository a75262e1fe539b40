import { type CSSProperties, type KeyboardEvent, useId, useLayoutEffect, useRef } from 'react';
import { Text } from 'react-native';

import { plainNumber } from '@/core/text/plainNumber';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';

interface WheelProps {
  label: string;
  value: number;
  options: number[];
  nameOf: (option: number) => string;
  autoFocus?: boolean;
  onChange: (option: number) => void;
  /** Called by the Enter key, when the person has finished. */
  onEnter: () => void;
}

/** The height of a row, enough for a finger. */
const ROW = 44;
/** How many rows are visible above the selected one, and below it. */
const AROUND = 2;
/** Letters that are typed within this time (in ms) belong to the same word. */
const PAUSE = 1000;

const rowAt = (wheel: HTMLElement) => Math.round(wheel.scrollTop / ROW);

/** A wheel of options for browsers. It works by scrolling, clicking, arrow keys and typing. */
export function Wheel({ label, value, options, nameOf, autoFocus, ...on }: WheelProps) {
  const id = useId();
  const box = useRef<HTMLDivElement>(null);
  const typed = useRef({ text: '', time: 0 });
  const at = options.indexOf(value);
  const choose = (index: number) => {
    const option = options[Math.min(Math.max(index, 0), options.length - 1)];
    if (option !== value) on.onChange(option);
  };

  useLayoutEffect(() => {
    if (autoFocus) box.current?.focus({ preventScroll: true });
  }, [autoFocus]);
  // If the person has turned the wheel, it is at the right row already.
  useLayoutEffect(() => {
    if (box.current && rowAt(box.current) !== at) box.current.scrollTop = at * ROW;
  }, [at]);

  function type(key: string, timeStamp: number) {
    const { text, time } = typed.current;
    const begun = (timeStamp - time < PAUSE ? text : '') + key.toLowerCase();
    typed.current = { text: begun, time: timeStamp };
    const found = options.findIndex((option) => nameOf(option).toLowerCase().startsWith(begun));
    if (found >= 0) choose(found);
  }
  function press(event: KeyboardEvent) {
    const { ctrlKey, metaKey, altKey, timeStamp } = event;
    const key = plainNumber(event.key);
    if (ctrlKey || metaKey || altKey) return;
    const rows = { ArrowUp: at - 1, ArrowDown: at + 1, PageUp: at - 10, PageDown: at + 10 };
    const ends = { Home: 0, End: options.length - 1 };
    const target = { ...rows, ...ends }[key];
    if (target !== undefined) choose(target);
    else if (key === 'Enter') on.onEnter();
    else if (/^\w$/.test(key)) type(key, timeStamp);
    else return;
    event.preventDefault();
  }

  return (
    <div
      ref={box}
      role="listbox"
      tabIndex={0}
      aria-label={label}
      aria-activedescendant={id + value}
      style={styles.wheel}
      onScroll={({ currentTarget }) => choose(rowAt(currentTarget))}
      onKeyDown={press}
    >
      {options.map((option, index) => (
        <div
          key={option}
          id={id + option}
          role="option"
          aria-selected={option === value}
          style={option === value ? styles.chosen : styles.row}
          onClick={() => choose(index)}
        >
          <Text
            numberOfLines={1}
            style={option === value ? CommonStyle.fontMedium15White : CommonStyle.fontRegular15}
          >
            {nameOf(option)}
          </Text>
        </div>
      ))}
    </div>
  );
}

const row: CSSProperties = {
  minWidth: 60,
  height: ROW,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  padding: '0 8px',
  boxSizing: 'border-box',
  borderRadius: 8,
  cursor: 'pointer',
  scrollSnapAlign: 'center',
};

const styles = {
  wheel: {
    flexShrink: 0,
    // With empty rows at both ends, so that the first and the last option can be in the middle.
    height: (2 * AROUND + 1) * ROW,
    padding: `${AROUND * ROW}px 0`,
    boxSizing: 'border-box',
    overflowY: 'scroll',
    scrollSnapType: 'y mandatory',
    scrollPadding: 0,
    scrollbarWidth: 'none',
    overscrollBehavior: 'contain',
    borderRadius: 8,
    outlineColor: Colors.Common_Red,
  },
  row,
  chosen: { ...row, backgroundColor: Colors.Common_Red },
} satisfies Record<string, CSSProperties>;
