export { EditBasicInfo } from './EditBasicInfo';
export { EditRelationShip } from './EditRelationShip';
export { EditWork } from './EditWork';
