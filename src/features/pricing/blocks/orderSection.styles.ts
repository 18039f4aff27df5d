import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { basicTextStyle, FlexItem, FlexRow } from './amountRows.styles';

export { Container, Header as TitleWrapper, Title } from './section.styles';

// One look for every block of a booked order. Import it whole: import * as Order from '…/orderSection.styles'.

export const Section = styled.View`
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const SectionDivider = styled.View`
  height: 8px;
`;

export const TitleWrapperRow = styled.View`
  margin-top: ${spacing[4]};
`;

export const SubTitle = styled.Text`
  ${basicTextStyle}
  color: ${colors.neutral[7]};
`;

export const Content = styled.View<{ $isHighlight?: boolean }>`
  padding-bottom: ${spacing[4]};
  background-color: ${({ $isHighlight }) => ($isHighlight ? colors.primary[0] : colors.neutral[0])};
`;

/** Stands in a `Content`, which ends it. */
export const Block = styled(Content)`
  padding: 0 ${spacing[4]};
`;

export const Divider = styled.View`
  height: 1px;
  margin-top: ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

export const Row = styled(FlexRow)<{ $isFirst?: boolean }>`
  padding: ${({ $isFirst }) => ($isFirst ? 0 : spacing[4])} 0 0;
`;

export const RowWrapper = styled(FlexRow)`
  align-items: center;
  padding: ${spacing[4]};
`;

export const RowNest = styled(Row).attrs({ $isFirst: true })`
  align-items: flex-start;
`;

export const Item = styled(FlexItem)`
  color: ${colors.neutral[6]};
`;

/** Marks a row that leads on. */
export const ArrowRightIcon = styled(Icon).attrs({
  name: 'chevron-right',
  size: 20,
  gapWidth: 0,
  color: colors.primary[5],
})``;

export const SpecialNotice = styled.Text`
  ${basicTextStyle}
  padding: ${spacing[3]};
  border: 1px solid rgba(30, 159, 210, 0.16);
  border-radius: 4px;
  color: ${colors.neutral[7]};
  background-color: ${colors.primary[0]};
`;

export const SubTitleWrapper = styled.View`
  flex: 1;
`;
