import type { KeyboardEvent } from 'react';

const KEYS: Record<string, string> = {
  switch: ' ',
  radio: ' ',
  checkbox: ' ',
  tab: ' ',
  link: 'Enter',
};

/** Lets Enter and the space bar press a view that isn't a native button, such as a switch or a tab. */
export const pressKey = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const { key, repeat, target, currentTarget } = event;
    const isMeant = key === KEYS[currentTarget.getAttribute('role') ?? ''];
    if (!isMeant || target !== currentTarget) return;
    // Otherwise the space bar scrolls the page.
    event.preventDefault();
    if (!repeat) currentTarget.click();
  },
};
