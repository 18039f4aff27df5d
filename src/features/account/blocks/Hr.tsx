/*
 * Draws a horizontal line broken by a text. Thickness, colour and spacing come from props, while
 * hrStyles and textStyles are applied last and therefore override them.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Line, Row, Text } from './Hr.styles';

type HrProps = {
  text: string | number;
  thickness?: number;
  lineColor?: string;
  fontSize?: number;
  /** Between the text and the lines. */
  textPadding?: number;
  hrPadding?: number;
  hrStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

/** A rule with a text in its middle. */
export function Hr({
  text,
  thickness = 1,
  lineColor = 'black',
  fontSize,
  textPadding = 3,
  hrPadding = 0,
  hrStyles,
  textStyles,
}: HrProps) {
  // One element serves on both sides of the text, so the two lines cannot differ. Its width comes
  // from the flex in the stylesheet.
  const line = <Line style={{ height: thickness, backgroundColor: lineColor }} />;
  return (
    <Row style={[{ marginHorizontal: hrPadding }, hrStyles]}>
      {line}
      <Text style={[{ marginHorizontal: textPadding }, fontSize !== undefined && { fontSize }, textStyles]}>
        {text}
      </Text>
      {line}
    </Row>
  );
}
