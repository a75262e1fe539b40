export { ChatMain } from './ChatMain';
export { ContactShareScreen } from './Attachments/ContactShareScreen';
export { MessageMediaScreen } from './MessageMediaScreen';
export { MessageScreen } from './MessageScreen';
export { SelectFriend } from './SelectFriend';
export { SharePostInApp } from './SharePostInApp';
