export * from './orderActions';
export * from './orderSlice';
export type * from './orderTypes';
export * from './payments';
