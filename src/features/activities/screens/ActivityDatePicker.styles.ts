import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Empty = styled.Text`
  flex: 1;
  padding: ${spacing[8]} ${spacing[4]};
  font-size: 16px;
  line-height: 24px;
  text-align: center;
  color: ${colors.neutral[6]};
`;

export const Note = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[4]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
`;

export const NoteText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
