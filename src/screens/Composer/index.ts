export { CreatePost } from './CreatePost';
export { EditPost } from './EditPost';
export { StoryUploadScreen } from './StoryUploadScreen';
