import type { KeyboardEvent } from 'react';

const KEYS: Record<string, string> = {
  switch: ' ',
  radio: ' ',
  checkbox: ' ',
  tab: ' ',
  link: 'Enter',
};

/** Lets the keyboard press what isn't a native element, such as a switch or a tab. */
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
