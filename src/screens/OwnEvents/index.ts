export { CreateEventMain } from './CreateEventMain';
