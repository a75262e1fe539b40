/** Lets the return key of a field move on to another one. */
export const leadsTo = (goOn: () => void) => ({
  returnKeyType: 'next' as const,
  submitBehavior: 'submit' as const,
  onSubmitEditing: goOn,
});
