export { WatchDescription } from './WatchDescription';
export { WatchLocalVideo } from './WatchLocalVideo';
export { WatchMain } from './WatchMain';
export { WatchMyDownloads } from './WatchMyDownloads';
export { WatchMyUploadedVideos } from './WatchMyUploadedVideos';
export { WatchSearch } from './WatchSearch';
export { WatchVideo } from './WatchVideo';
