import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

const COVER_SIZE = 56;

export const Section = styled.View`
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const OrderIDWrap = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin-bottom: ${spacing[4]};
  padding-bottom: ${spacing[4]};
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const OrderIDTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const OrderIDValue = styled(OrderIDTitle)`
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Product = styled.View`
  min-height: ${COVER_SIZE}px;
`;

export const CoverImage = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  width: ${COVER_SIZE}px;
  height: ${COVER_SIZE}px;
  border-radius: 4px;
  overflow: hidden;
`;

type BesideCover = { $isBesideCover?: boolean };
const leaveRoom = ({ $isBesideCover }: BesideCover) => ($isBesideCover ? COVER_SIZE + 12 : 0);

export const BnbTitle = styled.Text`
  margin-right: ${COVER_SIZE + 12}px;
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Caption = styled.Text<BesideCover>`
  margin-top: ${spacing[1]};
  margin-right: ${leaveRoom}px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Bold = styled.Text`
  font-weight: 700;
`;
