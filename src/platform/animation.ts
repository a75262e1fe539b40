/** An option of each animation. Phones move what they draw without the app's code. */
export const useNativeDriver = true;
