/** Browsers have no such driver, and would warn. */
export const useNativeDriver = false;
