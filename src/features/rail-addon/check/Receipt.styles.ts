import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const NoteBlock = styled.View`
  padding: ${spacing[4]} ${spacing[4]} 0;
`;

export const Note = styled.Text`
  font-size: 14px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;

/** In line with the text of the tick row above. */
export const UbnField = styled.View`
  padding: 0 ${spacing[4]} 0 ${spacing[11]};
`;
