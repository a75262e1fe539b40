import { useIsFocused } from '@react-navigation/native';
import { type MouseEvent, type ReactNode, useEffect, useRef } from 'react';

const DOUBLE_CLICK = 500;

/** Takes the second half of a double click, the first of which has opened this screen. */
export function FirstMoment({ children }: { children: ReactNode }) {
  const focused = useIsFocused();
  const cameAt = useRef(0);
  useEffect(() => {
    if (focused) cameAt.current = Date.now();
  }, [focused]);
  const take = (event: MouseEvent) => {
    if (event.detail > 1 && Date.now() - cameAt.current < DOUBLE_CLICK) event.stopPropagation();
  };
  return (
    <div style={{ display: 'contents' }} onClickCapture={take}>
      {children}
    </div>
  );
}
