import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';
import { GroupTitle, Item as PriceItem, Value as PriceValue } from './priceRows.styles';

export const PackageInfoWrapper = styled.View`
  width: 100%;
  padding: ${spacing[4]} 0;
`;

export const PackageInfoName = styled(GroupTitle)`
  margin-bottom: ${spacing[2]};
`;

export const PackageInfoRow = styled.View<{ $isFirst: boolean }>`
  flex-direction: row;
  justify-content: space-between;
  margin-top: ${({ $isFirst }) => ($isFirst ? 0 : spacing[2])};
`;

export const Item = PriceItem;
export const Value = PriceValue;
