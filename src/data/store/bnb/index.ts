export * from './bnbActions';
export * from './bnbSlice';
export { normalizeBnb, toImageLists } from './normalizeBnb';
