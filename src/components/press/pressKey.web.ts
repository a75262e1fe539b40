import type { KeyboardEvent } from 'react';

const KEYS: Record<string, string> = {
  switch: ' ',
  radio: ' ',
  checkbox: ' ',
  tab: ' ',
  link: 'Enter',
};

/**
 * Lets Enter and the space bar press a view that isn't a native button, such as a switch or a tab. A key that
 * is held down presses only once: by then, another button may have the focus.
 */
export const pressKey = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const { key, repeat, target, currentTarget } = event;
    if (target !== currentTarget) return;
    const isMeant = key === KEYS[currentTarget.getAttribute('role') ?? ''];
    // Otherwise the space bar scrolls the page, and Enter presses a native button again and again.
    if (isMeant || (repeat && key === 'Enter')) event.preventDefault();
    if (isMeant && !repeat) currentTarget.click();
  },
};
