export * from './orderActions';
export * from './orderSlice';
export * from './payments';
