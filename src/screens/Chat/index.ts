export { ChatMain } from './ChatMain';
export { MessageMediaScreen } from './MessageMediaScreen';
export { MessageScreen } from './MessageScreen';
export { SelectFriend } from './SelectFriend';
export { SharePostInApp } from './SharePostInApp';
