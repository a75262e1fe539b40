import type { KeyboardEvent } from 'react';

const KEYS: Record<string, string> = {
  switch: ' ',
  radio: ' ',
  checkbox: ' ',
  tab: ' ',
  link: 'Enter',
};

/** Lets the keyboard press what browsers leave to the page unless it is a native element. */
export const pressKey = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const { key, repeat, target, currentTarget } = event;
    const isMeant = key === KEYS[currentTarget.getAttribute('role') ?? ''];
    if (!isMeant || target !== currentTarget) return;
    // It would scroll the page.
    event.preventDefault();
    if (!repeat) currentTarget.click();
  },
};
