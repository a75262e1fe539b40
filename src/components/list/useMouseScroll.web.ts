import { type RefObject, useEffect } from 'react';

interface Scrolling {
  getScrollableNode: () => unknown;
}

/** The least way for which a press counts as a drag. */
const STARTS = 6;

/** Lets a mouse drag a list sideways. One that stops at pages turns to the next in that direction. */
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
  // The end of a drag is no click on the card beneath it.
  const click = (event: MouseEvent) => {
    if (dragged) event.stopPropagation();
    dragged = false;
  };
  /** A mouse would drag a picture away, or select the texts on its way. */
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

/** Turns to the page on which a drag that began at `left` ends. */
function turn(box: HTMLElement, left: number, way: number) {
  const page = Math.round(left / box.clientWidth) - Math.sign(way);
  const goal = Math.min(Math.max(0, page * box.clientWidth), box.scrollWidth - box.clientWidth);
  // Snapping would jump, so it waits until the page is there.
  const arrived = () => {
    if (Math.abs(box.scrollLeft - goal) > 1) return;
    box.style.scrollSnapType = '';
    box.removeEventListener('scrollend', arrived);
  };
  box.addEventListener('scrollend', arrived);
  // The list puts a `scrollTo` of its own, with other arguments, on its box.
  box.scroll({ left: goal, behavior: 'smooth' });
  arrived();
}
