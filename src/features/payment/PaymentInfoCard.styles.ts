import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Card = styled.View`
  margin-bottom: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  padding: ${spacing[4]} ${spacing[4]} ${spacing[2]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${spacing[3]} ${spacing[4]};
`;

export const Divider = styled.View`
  height: 1px;
  margin: 0 ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

export const Due = styled(Row)`
  background-color: ${colors.warning[0]};
`;

export const Label = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Value = styled(Label)`
  color: ${colors.neutral[8]};
`;

export const DueValue = styled.Text`
  font-size: 18px;
  font-weight: 700;
  line-height: 28px;
  color: ${colors.neutral[8]};
`;
