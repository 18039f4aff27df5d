import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/** Options reach the edges of their section, where presses colour the whole row. */
export const Options = styled.View`
  margin: 0 -${spacing[4]};
`;

export const Question = styled.Text`
  padding: ${spacing[2]} ${spacing[4]} 0 ${spacing[11]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Line = styled.View`
  margin: ${spacing[2]} ${spacing[4]} ${spacing[2]} ${spacing[11]};
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const NoticeBox = styled.View`
  padding: ${spacing[3]};
  border-radius: 4px;
  background-color: ${colors.warning[0]};
`;

export const NoticeText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Link = styled.Text.attrs({ role: 'link' })`
  font-weight: 500;
  text-decoration: underline;
  color: ${colors.primary[5]};
`;
