/** What the Tab key reaches in a browser. */
const FOCUSABLE = 'a, button, input, textarea, select, [tabindex="0"]';

/**
 * Where the focus can return to: its place, then what follows on the same screen, then what comes before.
 * Parts of the same field go first, or Enter might send its form.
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

/** Moves the focus to the first of `placesFrom` that can take it, and says whether there was one. */
export function focusOneOf(places: HTMLElement[]): boolean {
  return places.some((place, index) => {
    place.focus({ preventScroll: index === 0 });
    return document.activeElement === place;
  });
}
