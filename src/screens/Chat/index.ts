export { ChatMain } from './ChatMain';
export { MessageScreen } from './MessageScreen';
