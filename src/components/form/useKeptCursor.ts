/** Does nothing on phones, which keep the cursor in its place themselves. */
export function useKeptCursor() {}
