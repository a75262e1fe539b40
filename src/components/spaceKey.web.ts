import type { KeyboardEvent } from 'react';

const CHOICES = ['switch', 'radio', 'checkbox', 'tab'];

/** Lets the space bar press switches and choices, as it presses buttons anyway. */
export const spaceKey = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const { key, repeat, target, currentTarget } = event;
    const isChoice = CHOICES.includes(currentTarget.getAttribute('role') ?? '');
    if (key !== ' ' || target !== currentTarget || !isChoice) return;
    // It would scroll the page.
    event.preventDefault();
    if (!repeat) currentTarget.click();
  },
};
