import { useRef } from 'react';

/** Holds a value as it was last drawn, for a handler that is set up once and called later. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
