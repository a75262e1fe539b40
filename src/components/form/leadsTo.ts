/** Properties for a text field whose return key moves to the next field. */
export const leadsTo = (goOn: () => void) => ({
  returnKeyType: 'next' as const,
  submitBehavior: 'submit' as const,
  onSubmitEditing: goOn,
});
