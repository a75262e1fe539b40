/** Does nothing on phones, whose screen readers find the next row without help. */
export function useKeptFocus() {}
