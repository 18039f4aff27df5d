import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  padding: ${spacing[4]};
`;

export const ProductName = styled.Text`
  margin-top: ${spacing[2]};
  font-size: 24px;
  line-height: 32px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const GroupId = styled.Text`
  margin-top: ${spacing[1]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const Summary = styled.View`
  gap: ${spacing[3]};
  margin-top: ${spacing[4]};
`;

export const Tags = styled.View`
  flex-flow: row wrap;
  gap: ${spacing[1]};
`;

export const Contents = styled.View`
  gap: ${spacing[2]};
`;

export const Line = styled.View`
  flex-direction: row;
`;

export const LineIcon = styled.View`
  padding-top: ${spacing[0.5]};
`;

export const LineText = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Facts = styled.View`
  flex-direction: row;
  gap: ${spacing[6]};
`;

export const Fact = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const FactText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;
