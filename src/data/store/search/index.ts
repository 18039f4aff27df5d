export * from './landmarkPreference';
export { toPlaceIdentifier } from './place';
export * from './search';
export type * from './searchTypes';
