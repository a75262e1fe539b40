import type { TextInputProps } from 'react-native';

/** Does nothing on phones, where the return key begins a new line. */
export const sendKey = (_send: () => void): Pick<TextInputProps, 'onKeyPress'> => ({});
