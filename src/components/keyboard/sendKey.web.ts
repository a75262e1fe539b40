import type { TextInputProps } from 'react-native';

/** Whoever has a mouse usually has a real keyboard. */
const hasKeys = () => matchMedia('(hover: hover)').matches;

/** Enter sends a text, and with Shift begins a new line. */
export const sendKey = (send: () => void): Pick<TextInputProps, 'onKeyPress'> => ({
  onKeyPress: (event) => {
    const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== 'Enter' || shiftKey || isComposing || !hasKeys()) return;
    event.preventDefault();
    send();
  },
});
