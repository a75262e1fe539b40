export { ChatMain } from './ChatMain';
export { ContactShareScreen } from './ContactShareScreen';
export { MessageMediaScreen } from './MessageMediaScreen';
export { MessageScreen } from './MessageScreen';
export { SelectFriend } from './SelectFriend';
export { SharePostInApp } from './SharePostInApp';
