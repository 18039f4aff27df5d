import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Sentence = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  margin-top: ${spacing[4]};
`;

export const Part = styled.Text`
  font-size: 12px;
  line-height: 24px;
  color: ${colors.neutral[6]};
`;

export const linkStyle = { fontSize: 12, textDecorationLine: 'underline' } as const;
