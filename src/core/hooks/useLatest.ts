import { useRef } from 'react';

/** A ref with the value of the latest render, for callbacks that are created once and called later. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
