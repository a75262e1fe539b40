import type { TextInputProps } from 'react-native';

/** The return key of an on-screen keyboard begins a new line. */
export const sendKey = (_send: () => void): Pick<TextInputProps, 'onKeyPress'> => ({});
