import { useEffect, useState } from 'react';

import { nameOf, takeUp } from '@/core/connection/outbox';
import { comeBack } from '@/core/connection/socket';
import type { Entry } from '@/core/records/outbox';
import { useStore } from '@/core/store/Store';

const PATIENCE = 5000;

/** Such as "2 pictures and 1 comment". */
function countOf(entries: Entry[]): string {
  const names = entries.map(nameOf);
  const counts = [...new Set(names)].map((name) => {
    const count = names.filter((other) => other === name).length;
    return `${count} ${name}${count === 1 ? '' : 's'}`;
  });
  const last = counts.pop();
  return counts.length > 0 ? `${counts.join(', ')} and ${last}` : `${last}`;
}

/** Tells somebody who is about to leave what hasn't been sent. */
function lastWord(unsent: Entry[], isOver: boolean): string {
  if (unsent.length === 0) return '';
  if (!isOver) return `Sending ${countOf(unsent)}…`;
  const verb = unsent.length === 1 ? "hasn't" : "haven't";
  return `${countOf(unsent)} ${verb} gone out and will be lost.`;
}

/** Gives what the member has written a few last seconds to go out, then says what would be lost. */
export function useLastCall() {
  const unsent = useStore((state) => state.globalReducer.outbox);
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    comeBack();
    // Another tab may have left something too.
    void takeUp();
    const timer = setTimeout(() => setOver(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  const waits = !isOver && unsent.some(({ state }) => state !== 'refused');
  return { waits, text: lastWord(unsent, !waits) };
}
