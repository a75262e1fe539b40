/**
 * Both functions load the clipboard library only when called. Copying rejects if the library
 * reports no success.
 */
export async function copyText(text: string): Promise<void> {
  const { setStringAsync } = await import('expo-clipboard');
  if (!(await setStringAsync(text))) throw new Error('The text could not be copied');
}

export async function readText(): Promise<string> {
  const { getStringAsync } = await import('expo-clipboard');
  return getStringAsync();
}
