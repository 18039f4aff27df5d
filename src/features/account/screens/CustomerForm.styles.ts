import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const pageStyle = { flex: 1, backgroundColor: colors.neutral[2] } as const;

export const Fields = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Buttons = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[4]};
`;
