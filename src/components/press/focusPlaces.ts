/** Selects the elements that the Tab key reaches in a browser, if they are also `isReachable`. */
export const STOPS = '[tabindex="0"], a[href], button, input, textarea, select';

/** Selects a spinner in place of something that is still loading. Those in buttons aren't meant. */
const LOADING = '[role=progressbar]:not([aria-valuenow], button *)';

/** Selects the arrow of a page's header. */
const ARROW = '[role=banner] [aria-label=Back]';

const isShown = (element: Element) =>
  !element.closest('[inert]') && element.getClientRects().length > 0;
export const isReachable = (element: HTMLElement) => element.tabIndex >= 0 && isShown(element);

/** True if the first element ends before the second one begins. */
const precedes = (one: Element, other: Element) =>
  one.compareDocumentPosition(other) === Node.DOCUMENT_POSITION_FOLLOWING;

/** The place of an element. It can also be found after the element has been removed. */
export interface FocusPlace {
  element: HTMLElement;
  /** The screen or the dialog. */
  page: Element | null;
  /** The field of a form, if it consists of several elements. */
  group: Element | null;
  /** The boxes on the page that contain the element, the smallest last. */
  boxes: Element[];
  /** What comes before the element in each of these boxes, such as the rows above it. */
  before: Element[];
}

export function placeOf(element: Element): FocusPlace {
  const page = element.closest('[data-screen], [role=dialog]');
  const near = [...(page?.querySelectorAll('*') ?? [])].filter((other) =>
    other.parentElement!.contains(element),
  );
  return {
    element: element as HTMLElement,
    page,
    group: element.closest('[role=group]'),
    boxes: near.filter((other) => other !== element && other.contains(element)),
    before: near.filter((other) => precedes(other, element)),
  };
}

/**
 * What follows at a place now: the next row of a list, or what has replaced the element. While that is
 * loading, it's the spinner, which can't have the focus. It is never something before the place, such as the
 * header, where the next Enter could close the page. But the focus stays in a group even if nothing follows
 * there: otherwise, the next Enter could send the form.
 */
export function successorAt({ page, group, boxes, before }: FocusPlace): HTMLElement | undefined {
  const box = boxes.findLast(({ isConnected }) => isConnected);
  // The whole page has been replaced.
  if (!page || !box) return undefined;
  const part = group?.isConnected ? group : page;
  const all = [...part.querySelectorAll<HTMLElement>(`${STOPS}, ${LOADING}`)].filter(
    (element) => isReachable(element) || (element.matches(LOADING) && isShown(element)),
  );
  const last = before.findLast(({ isConnected }) => isConnected);
  // If the whole header was replaced, its new arrow follows, too.
  const following = all.filter(
    (element) => (!last || precedes(last, element)) && !element.matches(ARROW),
  );
  const inBox = following.find((element) => box.contains(element));
  // A list adds its next rows before the box with the spinner.
  const next = inBox && isReachable(inBox) ? inBox : following[0];
  return next ?? (part === group ? all.at(-1) : undefined);
}

/** Focuses the element of a place, or what follows there now. Returns false if there is neither. */
export function focusAt(place: FocusPlace): boolean {
  place.element.focus({ preventScroll: true });
  if (document.activeElement === place.element) return true;
  const next = successorAt(place);
  next?.focus();
  return next !== undefined && document.activeElement === next;
}
