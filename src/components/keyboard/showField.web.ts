/** Moves the focus to the first thing in a field that can be pressed; the browser scrolls there. */
export function showField(field: unknown) {
  (field as HTMLElement).querySelector<HTMLElement>('button, [tabindex="0"]')?.focus();
}
