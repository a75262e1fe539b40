export { ChatMain } from './ChatMain';
export { MessageScreen } from './MessageScreen';
export { SelectFriend } from './SelectFriend';
export { SharePostInApp } from './SharePostInApp';
