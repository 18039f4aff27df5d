import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const pageStyle = { flex: 1, backgroundColor: colors.neutral[2] } as const;

export const ButtonRow = styled.View`
  margin-top: ${spacing[6]};
`;
