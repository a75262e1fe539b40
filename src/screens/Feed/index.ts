export { AllRecentSavedPost } from './AllRecentSavedPost';
export { CollectionPosts } from './CollectionPosts';
export { Dashboard } from './Dashboard';
export { PostDetail } from './PostDetail';
export { ReportPost } from './ReportPost';
export { SavedPost } from './SavedPost';
export { WhoLikeList } from './WhoLikeList';
