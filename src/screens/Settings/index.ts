export { AccountSetting } from './AccountSetting';
export { Passwordsecurity } from './Passwordsecurity';
export { PersonalInfo } from './PersonalInfo';
