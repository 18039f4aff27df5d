import styled from 'styled-components/native';

import { basicTextStyle, FlexItem, FlexRow } from '@/features/pricing/blocks/amountRows.styles';
import { colors } from '@/ui/tokens';

export { Container, Header, Title } from '@/features/pricing/blocks/section.styles';

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const Content = styled.View``;

export const Block = styled.View`
  padding: 0 16px;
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
