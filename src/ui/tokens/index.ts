export { type ColorScale, colors } from './colors';
export { spacing } from './spacing';
