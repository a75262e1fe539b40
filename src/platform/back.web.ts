type Handler = () => boolean;

/**
 * How many history entries lie below the app's own. Browsers pass over an entry that was made while
 * nobody touched the page, so a stock of them is laid at each touch, and each Back uses one up.
 */
const STOCK = 12;

const handlers: Handler[] = [];
let fallback: Handler = () => false;
let left = entriesLeft(history.state);
/** Set by a handler that wants the app closed. */
let leaving = false;

function entriesLeft(state: unknown): number {
  return (state as { backEntries?: number } | null)?.backEntries ?? 0;
}

function stockUp(upTo: number) {
  while (left < upTo) {
    left += 1;
    history.pushState({ backEntries: left }, '');
  }
}

/** Closes what lies over the page, if anything does. */
const closeTop = () => [...handlers].reverse().some((handler) => handler());

window.addEventListener('popstate', (event) => {
  const before = left;
  left = entriesLeft(event.state);
  if (left >= before) return;
  leaving = false;
  if ((closeTop() || fallback()) && !leaving) return stockUp(1);
  // Nothing is left to close: as on a phone, the next Back leaves the app.
  const entries = left;
  left = 0;
  if (entries > 0) history.go(-entries);
});

// Text fields keep their keys to themselves, so keys are heard on their way down.
window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing) closeTop();
    else stockUp(STOCK);
  },
  true,
);
window.addEventListener('click', () => stockUp(STOCK), true);
stockUp(1);

export function onBack(handler: Handler): () => void {
  const entry: Handler = () => handler();
  handlers.push(entry);
  return () => {
    if (handlers.includes(entry)) handlers.splice(handlers.indexOf(entry), 1);
  };
}

export function setBackFallback(closeTopScreen: Handler) {
  fallback = closeTopScreen;
}

/** A page can't close itself: the next Back leaves it. */
export function exitApp() {
  leaving = true;
}
