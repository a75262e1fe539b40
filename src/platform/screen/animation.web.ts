/** Browsers have no native driver. With `true` there would be a warning. */
export const useNativeDriver = false;
