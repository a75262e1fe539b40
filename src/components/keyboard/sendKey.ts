import type { TextInputProps } from 'react-native';

/** A keyboard on the screen has but one key for a new line, and none to send with. */
export const sendKey = (_send: () => void): Pick<TextInputProps, 'onKeyPress'> => ({});
