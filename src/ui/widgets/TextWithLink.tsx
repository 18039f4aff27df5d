import { Text, type TextStyle } from 'react-native';

import { colors } from '@/ui/tokens';

type TextWithLinkProps = {
  /** What stands between "<link>" and "</link>" can be pressed. */
  text: string;
  textStyle?: Pick<TextStyle, 'color' | 'fontSize' | 'lineHeight'>;
  linkDecorationLine?: TextStyle['textDecorationLine'];
  onLinkPress?: (linkText: string) => void;
};

const LINK = /<link>(.*?)<\/link>/;

export function TextWithLink({
  text,
  textStyle: { color = colors.neutral[7], fontSize = 14, lineHeight = 20 } = {},
  linkDecorationLine = 'underline',
  onLinkPress,
}: TextWithLinkProps) {
  // Splitting keeps the links: each odd piece is one.
  const pieces = text.split(LINK);
  return (
    <Text style={{ color, fontSize, lineHeight, fontWeight: '400' }}>
      {pieces.map((piece, index) =>
        index % 2 === 0 ? (
          piece
        ) : (
          <Text
            key={index}
            role="link"
            style={{ color: colors.primary[5], fontSize, fontWeight: '500', textDecorationLine: linkDecorationLine }}
            onPress={() => onLinkPress?.(piece)}
          >
            {piece}
          </Text>
        ),
      )}
    </Text>
  );
}
