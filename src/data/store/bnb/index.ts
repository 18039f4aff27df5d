export * from './bnbActions';
export * from './bnbSlice';
export type * from './bnbTypes';
export { normalizeBnb, toImageLists } from './normalizeBnb';
