/** Lets the return key of a text field go on to the next one. */
export const leadsTo = (goOn: () => void) => ({
  returnKeyType: 'next' as const,
  submitBehavior: 'submit' as const,
  onSubmitEditing: goOn,
});
