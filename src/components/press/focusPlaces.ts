/** What the keyboard comes to in a browser. */
const FOCUSABLE = 'a, button, input, textarea, select, [tabindex="0"]';

/**
 * A place of the focus, then those that follow it on its screen, and those before it: the first that is
 * still there takes its place. Those of the same field come first, or Enter might send its form.
 */
export function placesFrom(place: Element | null): HTMLElement[] {
  const all = [
    ...(place?.closest('[data-screen]')?.querySelectorAll<HTMLElement>(FOCUSABLE) ?? []),
  ];
  const at = all.indexOf(place as HTMLElement);
  const around = at < 0 ? [] : [...all.slice(at), ...all.slice(0, at).reverse()];
  const field = place?.closest('[role=group]');
  const isNear = (other: HTMLElement) => Number(field?.contains(other) ?? false);
  return around.sort((one, other) => isNear(other) - isNear(one));
}

/**
 * Moves the focus to the first of these places that can take it, and says whether there was one. The first
 * of all is where it was.
 */
export function focusOneOf(places: HTMLElement[]): boolean {
  return places.some((place, index) => {
    place.focus({ preventScroll: index === 0 });
    return document.activeElement === place;
  });
}
