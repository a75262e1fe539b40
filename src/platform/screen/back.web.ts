type Handler = () => boolean;

/**
 * How many history entries are kept below the app's own. A browser skips entries that were added while
 * nobody touched the page, so they are added at each touch, and each Back uses one up.
 */
const STOCK = 12;

const handlers: Handler[] = [];
let fallback: Handler = () => false;
/** How many of these entries Back can still use. */
let stock = stockIn(history.state);
/** Set by `exitApp`. */
let leaving = false;

function stockIn(state: unknown): number {
  return (state as { backEntries?: number } | null)?.backEntries ?? 0;
}

function stockUp(upTo: number) {
  while (stock < upTo) {
    stock += 1;
    history.pushState({ backEntries: stock }, '');
  }
}

/** Calls the handlers, the latest first, until one returns true. */
const closeTop = () => [...handlers].reverse().some((handler) => handler());

window.addEventListener('popstate', (event) => {
  const before = stock;
  stock = stockIn(event.state);
  const isBack = stock < before;
  if (!isBack) return;
  leaving = false;
  const isClosed = closeTop() || fallback();
  if (isClosed && !leaving) return stockUp(1);
  // Nothing is left to close: as on a phone, the next Back leaves the app.
  const unused = stock;
  stock = 0;
  if (unused > 0) history.go(-unused);
});

// Text fields stop their keys from bubbling, so keys are heard in the capture phase.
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
  // The same function may be added twice.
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
