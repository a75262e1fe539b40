/** Selects the elements that the Tab key reaches in a browser. */
const FOCUSABLE = 'a, button, input, textarea, select, [tabindex="0"]';

/**
 * The elements of a screen or a dialog to which the focus can return later, the best first. Elements of the
 * same group come before others: if the focus moved to a form's send button, the next Enter would send the
 * form.
 */
export function placesFrom(place: Element | null): HTMLElement[] {
  const page = place?.closest('[data-screen], [role=dialog]');
  const all = [...(page?.querySelectorAll<HTMLElement>(FOCUSABLE) ?? [])];
  const at = all.indexOf(place as HTMLElement);
  const around = at < 0 ? [] : [...all.slice(at), ...all.slice(0, at).reverse()];
  const field = place?.closest('[role=group]');
  const isNear = (other: HTMLElement) => Number(field?.contains(other) ?? false);
  return around.sort((one, other) => isNear(other) - isNear(one));
}

/** Focuses the first of the elements that can have the focus. Returns false if there is none. */
export function focusOneOf(places: HTMLElement[]): boolean {
  return places.some((place, index) => {
    place.focus({ preventScroll: index === 0 });
    return document.activeElement === place;
  });
}
