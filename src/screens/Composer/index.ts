export { CreatePost } from './CreatePost';
export { EditPost } from './EditPost';
