/*
 * Draws an icon and a text side by side, the text either as given or as a position out of a total.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Row, Text } from './InlineIconText.styles';

type InlineIconTextProps = {
  type: string;
  iconName: string;
  iconSize?: number;
  gapWidth?: number;
  text?: string | number;
  fontSize?: number;
  color?: string;
  /** The text's colour where none is given. */
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Counted from 0; the text is then the total: "2/5". */
  currentIndex?: number;
};

/**
 * `currentIndex` is compared with undefined rather than tested for truth, because 0 is a valid
 * position: index 0 with text 5 must read "1/5".
 */
export function InlineIconText({
  type,
  iconName,
  iconSize = 14,
  gapWidth = 4,
  text = '',
  fontSize = 14,
  color = colors.neutral[0],
  iconColor = '',
  style,
  currentIndex,
}: InlineIconTextProps) {
  return (
    <Row style={style}>
      <Icon type={type} name={iconName} size={iconSize} gapWidth={gapWidth} color={iconColor || color} />
      <Text $fontSize={fontSize} $color={color}>
        {currentIndex === undefined ? `${text}` : `${currentIndex + 1}/${text}`}
      </Text>
    </Row>
  );
}
