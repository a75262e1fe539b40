export { Friends } from './Friends';
export { FriendsList } from './FriendsList';
export { MyFriendsList } from './MyFriendsList';
export { SearchFriends } from './SearchFriends';
