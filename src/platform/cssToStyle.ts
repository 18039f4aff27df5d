import toStyle, { type StyleTuple } from 'css-to-react-native';

/**
 * What styled parts make their styles with: `metro.config.js` puts it in the place of the package. `box-shadow` stays
 * whole, since Android draws nothing of the four shadow properties that the package cuts it into.
 */
export default function cssToStyle(rules: StyleTuple[], keptWhole: string[] = []) {
  return toStyle(rules, [...keptWhole, 'boxShadow']);
}
