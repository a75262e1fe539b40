import { useCallback, useState } from 'react';

interface Likeable {
  id: string;
  /** Whether the member's like shows now. */
  liked: boolean;
  show: (liked: boolean) => void;
  /** Asks the server to give the like or to take it back; false when it didn't. */
  send: () => Promise<boolean>;
}

/**
 * Gives a like or takes it back. It shows at once, and goes back when the server refuses it or gives
 * no answer. Presses meanwhile change what is wanted; only one request for it is on its way.
 */
export function useLikes() {
  const [wanted] = useState(() => new Map<string, boolean>());

  return useCallback(
    async ({ id, liked, show, send }: Likeable) => {
      const isSending = wanted.has(id);
      let stored = wanted.get(id) ?? liked;
      wanted.set(id, !stored);
      show(!stored);
      if (isSending) return;

      while (wanted.get(id) !== stored) {
        if (!(await send())) {
          show(stored);
          break;
        }
        // The answer may have brought the state before the last press back into view.
        if (wanted.get(id) === stored) show(stored);
        stored = !stored;
      }
      wanted.delete(id);
    },
    [wanted],
  );
}
