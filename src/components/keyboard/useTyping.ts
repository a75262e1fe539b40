export { useKeyboardShown as useTyping } from './useKeyboardShown';
