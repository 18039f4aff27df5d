import { Image } from 'expo-image';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Cell = styled.TouchableHighlight.attrs({ underlayColor: colors.neutral[9], activeOpacity: 0.8 })`
  flex: 1;
  aspect-ratio: 1.3333;
`;

export const EmptyCell = styled.View`
  flex: 1;
  aspect-ratio: 1.3333;
`;

export const Layers = styled.View`
  width: 100%;
  height: 100%;
`;

export const Waiting = styled(Image)`
  position: absolute;
  width: 100%;
  height: 100%;
`;
