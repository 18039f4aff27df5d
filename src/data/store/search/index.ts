export * from './landmarkPreference';
export * from './search';
export type * from './searchTypes';
