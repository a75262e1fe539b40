/** An option of each animation. On phones, animations then run smoothly even while the app is busy. */
export const useNativeDriver = true;
