import { useEffect, useState } from 'react';

import { nameOf, takeUp } from '@/core/connection/outbox';
import { comeBack } from '@/core/connection/socket';
import type { Entry } from '@/core/records/outbox';
import { useStore } from '@/core/store/Store';

const PATIENCE = 5000;

/** A text such as "2 pictures and 1 comment". */
function countOf(entries: Entry[]): string {
  const names = entries.map(nameOf);
  const counts = [...new Set(names)].map((name) => {
    const count = names.filter((other) => other === name).length;
    return `${count} ${name}${count === 1 ? '' : 's'}`;
  });
  const last = counts.pop();
  return counts.length > 0 ? `${counts.join(', ')} and ${last}` : `${last}`;
}

/** The text about what hasn't been sent. */
function lastWord(unsent: Entry[], isOver: boolean): string {
  if (unsent.length === 0) return '';
  if (!isOver) return `Sending ${countOf(unsent)}…`;
  const verb = unsent.length === 1 ? "hasn't" : "haven't";
  return `${countOf(unsent)} ${verb} gone out and will be lost.`;
}

/**
 * Used before a login ends. For a few seconds, `waits` is true and the app tries to send what the member has
 * written. `text` says what is being sent, or what will be lost.
 */
export function useLastCall() {
  const outbox = useStore((state) => state.globalReducer.outbox);
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    comeBack();
    // Another tab of the browser may also have left something unsent.
    void takeUp();
    const timer = setTimeout(() => setOver(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  const unsent = outbox.filter(({ state }) => state !== 'sent');
  const waits = !isOver && unsent.some(({ state }) => state !== 'refused');
  return { waits, text: lastWord(unsent, !waits) };
}
