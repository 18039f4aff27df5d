import type { ViewStyle } from 'react-native';
import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const pageStyle: ViewStyle = { flex: 1 };

/** Below the last section. */
export const Buttons = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[2]} ${spacing[4]} ${spacing[4]};
`;
