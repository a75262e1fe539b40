export { inTurn as withLock } from './turns';
