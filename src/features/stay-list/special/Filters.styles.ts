import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { Badge } from '@/ui/widgets/Badge';

export const Wrapper = styled.View`
  padding: ${spacing[3]};
  background-color: ${colors.neutral[0]};
`;

export const Selectors = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

export const Selector = styled.View`
  width: 50%;
  padding: ${spacing[1]};
`;

export const Count = styled(Badge)`
  position: absolute;
  top: -${spacing[1]};
  right: 0;
`;

export const Result = styled.View`
  margin: ${spacing[2]} ${spacing[1]} ${spacing[1]};
  padding: ${spacing[3]};
  border-radius: 4px;
  background-color: ${colors.neutral[2]};
`;

export const Caption = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const Chips = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${spacing[2]};
`;
