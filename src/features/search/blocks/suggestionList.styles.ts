import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import styled from 'styled-components/native';

import { isAndroid } from '@/core/config';
import { colors, spacing } from '@/ui/tokens';
import { BOTTOM_GAP } from './seeMoreFooter.styles';

/** Android lays its keyboard over the last hits, and a list that fits the screen can't be dragged to close it. */
export const SearchScreen = styled(KeyboardAvoidingView).attrs({
  behavior: 'padding',
  automaticOffset: true,
  enabled: isAndroid,
})`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const ListArea = styled.View`
  flex: 1;
`;

/** Drawn close to the search box, whatever distance that keeps. */
export const listStyle = { flex: 1, marginTop: -8, marginBottom: BOTTOM_GAP };

export const SectionTitle = styled.Text`
  padding: ${spacing[2]} ${spacing[4]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
  background-color: ${colors.neutral[2]};
`;
