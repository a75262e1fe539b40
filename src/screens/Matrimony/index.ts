export { MatrimonyMain } from './MatrimonyMain';
