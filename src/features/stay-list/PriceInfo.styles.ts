import styled from 'styled-components/native';

import { MemberPriceTag } from '@/features/product/blocks/list/MemberPriceTag';
import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  align-items: flex-end;
`;

export const PriceContainer = styled.View`
  flex-direction: row;
  justify-content: flex-end;
`;

export const PriceBlock = styled.View`
  flex-direction: row;
`;

export const Unit = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.primary[9]};
`;

export const UnitOffline = styled(Unit)`
  color: ${colors.neutral[6]};
`;

export const FreeCancel = styled.Text`
  margin-bottom: 4px;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.success[5]};
`;

export const InnerWrapper = styled.View<{ $isPriceFirst: boolean }>`
  flex-direction: ${({ $isPriceFirst }) => ($isPriceFirst ? 'column-reverse' : 'column')};
  align-items: flex-end;
`;

export const StyledMemberPriceTag = styled(MemberPriceTag)<{ $isLoggedIn: boolean }>`
  margin-top: ${({ $isLoggedIn }) => ($isLoggedIn ? 0 : 4)}px;
  margin-bottom: ${({ $isLoggedIn }) => ($isLoggedIn ? 4 : 0)}px;
`;
