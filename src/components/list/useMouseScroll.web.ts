import { type RefObject, useEffect } from 'react';

interface Scrolling {
  getScrollableNode: () => unknown;
}

/** How far the mouse has to move before a press becomes a drag. */
const STARTS = 6;

/** Lets the mouse drag a list sideways. A list with pages then moves on to the next page. */
export function useMouseScroll(list: RefObject<Scrolling | null>) {
  useEffect(() => {
    const box = list.current?.getScrollableNode() as HTMLElement | undefined;
    return box && dragWith(box);
  }, [list]);
}

function dragWith(box: HTMLElement) {
  let from: { x: number; left: number } | null = null;
  let dragged = false;
  const paged = getComputedStyle(box).scrollSnapType !== 'none';

  const press = (event: PointerEvent) => {
    dragged = false;
    if (event.pointerType === 'mouse' && event.button === 0) {
      from = { x: event.clientX, left: box.scrollLeft };
    }
  };
  const move = (event: PointerEvent) => {
    if (!from) return;
    const way = event.clientX - from.x;
    if (!dragged && Math.abs(way) < STARTS) return;
    dragged = true;
    box.style.scrollSnapType = 'none';
    box.scrollLeft = from.left - way;
  };
  const release = (event: PointerEvent) => {
    if (from && dragged && paged) turn(box, from.left, event.clientX - from.x);
    from = null;
  };
  // The click at the end of a drag must not open the card under the mouse.
  const click = (event: MouseEvent) => {
    if (dragged) event.stopPropagation();
    dragged = false;
  };
  /** Keeps the browser from dragging pictures or selecting texts instead. */
  const prevent = (event: Event) => event.preventDefault();

  const listening = new AbortController();
  const { signal } = listening;
  box.addEventListener('pointerdown', press, { signal });
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', release, { signal });
  box.addEventListener('click', click, { signal, capture: true });
  box.addEventListener('dragstart', prevent, { signal });
  box.addEventListener('selectstart', prevent, { signal });
  return () => listening.abort();
}

/** Scrolls to the next page after a drag. The drag began at the scroll position `left`. */
function turn(box: HTMLElement, left: number, way: number) {
  const page = Math.round(left / box.clientWidth) - Math.sign(way);
  const goal = Math.min(Math.max(0, page * box.clientWidth), box.scrollWidth - box.clientWidth);
  // Snapping is turned on again only when the page has arrived, as it would make the list jump.
  const arrived = () => {
    if (Math.abs(box.scrollLeft - goal) > 1) return;
    box.style.scrollSnapType = '';
    box.removeEventListener('scrollend', arrived);
  };
  box.addEventListener('scrollend', arrived);
  // Not `scrollTo`, which the list replaces by a function with other arguments.
  box.scroll({ left: goal, behavior: 'smooth' });
  arrived();
}
