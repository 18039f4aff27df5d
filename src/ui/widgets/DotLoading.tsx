import type { StyleProp, ViewStyle } from 'react-native';

import { Animation } from '@/platform/Animation';
import { DOT_ANIMATIONS } from './animations';
import { Container, Strip } from './DotLoading.styles';

type DotLoadingProps = {
  /** The colour of the dots; "neutral01" is the one for dark buttons. */
  type?: keyof typeof DOT_ANIMATIONS;
  containerStyle?: StyleProp<ViewStyle>;
};

export function DotLoading({ type = 'primary06', containerStyle }: DotLoadingProps) {
  return (
    <Container style={containerStyle}>
      <Strip>
        <Animation source={DOT_ANIMATIONS[type]} width={33} height={7} />
      </Strip>
    </Container>
  );
}
