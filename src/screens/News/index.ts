export { NewsMain } from './NewsMain';
export { NewsSearch } from './NewsSearch';
export { SavedNews } from './SavedNews';
export { TopStoryDetail } from './TopStoryDetail';
export { TopStoryLisitng } from './TopStoryLisitng';
