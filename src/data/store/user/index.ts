export * from './account';
export * from './login';
export * from './userSlice';
