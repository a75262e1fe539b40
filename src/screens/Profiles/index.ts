export { FriendsProfileAbout } from './About/FriendsProfileAbout';
export { ProfileAbout } from './About/ProfileAbout';
export { EditBasicInfo } from './EditBasicInfo';
export { EditprofileLanguage } from './EditprofileLanguage';
export { EditRelationShip } from './EditRelationShip';
export { EditWork } from './EditWork';
export { FriendsProfileMain } from './FriendsProfileMain';
export { ProfileMain } from './ProfileMain';
