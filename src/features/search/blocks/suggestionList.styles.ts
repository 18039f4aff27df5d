import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { BOTTOM_GAP } from './seeMoreFooter.styles';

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
