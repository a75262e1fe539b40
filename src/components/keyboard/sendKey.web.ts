import type { TextInputProps } from 'react-native';

/** Whether there is probably a real keyboard: computers with a mouse have one. */
const hasKeys = () => matchMedia('(hover: hover)').matches;

/** Properties for a text field in which Enter sends the text, and Shift and Enter begin a new line. */
export const sendKey = (send: () => void): Pick<TextInputProps, 'onKeyPress'> => ({
  onKeyPress: (event) => {
    const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== 'Enter' || shiftKey || isComposing || !hasKeys()) return;
    event.preventDefault();
    send();
  },
});
