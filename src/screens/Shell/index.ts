export { AboutChristanity } from './AboutChristanity';
export { CmsPage } from './CmsPage';
export { SplashMain } from './SplashMain';
