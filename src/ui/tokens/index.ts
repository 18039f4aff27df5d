export { colors } from './colors';
export { spacing } from './spacing';
