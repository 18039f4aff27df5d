import type { ViewProps } from 'react-native';

/** Inputs of a view whose press leaves the focus with the text box that has it. Phones do so by themselves. */
export const keepFocus: ViewProps = {};
