import { type ReactNode, useState } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { colors } from '@/ui/tokens';

type TouchableTextProps = {
  children: ReactNode;
  onPress?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  style?: StyleProp<TextStyle>;
  color?: string;
  /** While it is pressed. */
  tintColor?: string;
  testID?: string;
};

/** A link inside a text. */
export function TouchableText({
  children,
  onPress,
  onPressIn,
  onPressOut,
  style,
  color = colors.primary[5],
  tintColor = colors.primary[7],
  testID,
}: TouchableTextProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Text
      testID={testID}
      role="link"
      suppressHighlighting
      style={[{ fontSize: 14, lineHeight: 24, fontWeight: '500' }, style, { color: isPressed ? tintColor : color }]}
      onPress={onPress}
      onPressIn={() => {
        setIsPressed(true);
        onPressIn?.();
      }}
      onPressOut={() => {
        setIsPressed(false);
        onPressOut?.();
      }}
    >
      {children}
    </Text>
  );
}
