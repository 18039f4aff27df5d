export { GENDER as GENDER_AS_STRING } from '@/data/rules/orderTables';
export * from './account';
export * from './login';
export * from './userSlice';
export type * from './userTypes';
