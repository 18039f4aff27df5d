/** What a screen reader says of a `TouchableHighlight`. A phone's takes only the first form, a browser's only the second. */
export const spokenState = ({ checked }: { checked: boolean | 'mixed' | undefined }) => ({
  accessibilityState: { checked },
  'aria-checked': checked,
});
