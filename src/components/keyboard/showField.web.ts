/** Focuses the first pressable element of a field. The browser then scrolls to it. */
export function showField(field: unknown) {
  (field as HTMLElement).querySelector<HTMLElement>('button, [tabindex="0"]')?.focus();
}
