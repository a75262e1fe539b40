import { useSyncExternalStore } from 'react';

import { onLoginEnd } from '@/core/connection/session';

/**
 * A form with several steps, each on a screen of its own. The answers are kept until `begin` is called or the
 * login ends, so going back loses nothing.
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
    /** The answers so far, and a function that adds some. */
    useAnswers: () => [useSyncExternalStore(follow, () => answers), fill] as const,
  };
}
