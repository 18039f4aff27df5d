import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { basicTextStyle, FlexItem, FlexRow } from './amountRows.styles';

export const Container = styled.View`
  margin-top: 8px;
  background-color: ${colors.neutral[0]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const Content = styled.View``;

export const Block = styled.View`
  padding: 0 16px;
`;

export const Header = styled.View`
  padding: ${spacing[4]} ${spacing[4]} 0;
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Row = FlexRow;

export const Item = styled(FlexItem)`
  color: ${colors.neutral[6]};
`;

export const Value = styled.Text`
  ${basicTextStyle}
  margin-left: 16px;
  color: ${colors.primary[8]};
`;
