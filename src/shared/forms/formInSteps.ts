import { useSyncExternalStore } from 'react';

import { onLoginEnd } from '@/core/connection/session';

/**
 * A form in several steps, each a screen of its own. What is answered on them stands in one place, so that
 * whoever goes back and comes again finds it, until the form begins anew or the login ends.
 */
export function formInSteps<Step extends string, Answers extends object>(
  steps: readonly Step[],
  blank: Answers,
) {
  let answers = blank;
  const listeners = new Set<() => void>();
  const set = (next: Answers) => {
    answers = next;
    listeners.forEach((tell) => tell());
  };
  const follow = (tell: () => void) => {
    listeners.add(tell);
    return () => void listeners.delete(tell);
  };
  const fill = (part: Partial<Answers>) => set({ ...answers, ...part });
  const begin = () => set(blank);
  onLoginEnd(begin);

  return {
    steps,
    after: (step: Step) => steps[steps.indexOf(step) + 1],
    begin,
    /** All answers so far, and the way to give some. */
    useAnswers: () => [useSyncExternalStore(follow, () => answers), fill] as const,
  };
}
