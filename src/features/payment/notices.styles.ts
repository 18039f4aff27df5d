import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Notice = styled.View`
  margin-bottom: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const NoticeTitle = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const NoticeRow = styled.View`
  flex-direction: row;
`;

export const Dot = styled.Text`
  width: 20px;
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.neutral[7]};
`;

export const Content = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Provider = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  margin-top: ${spacing[2]};
`;

export const Prefix = styled.Text`
  margin-right: ${spacing[1]};
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const Logo = styled.Text.attrs({ allowFontScaling: false })<{ $isBraintree: boolean }>`
  width: ${({ $isBraintree }) => ($isBraintree ? 69 : 48)}px;
  height: ${({ $isBraintree }) => ($isBraintree ? 16 : 14)}px;
  margin-top: ${({ $isBraintree }) => ($isBraintree ? 3 : 0)}px;
  font-size: ${({ $isBraintree }) => ($isBraintree ? 14 : 13)}px;
  font-weight: 700;
  line-height: ${({ $isBraintree }) => ($isBraintree ? 16 : 14)}px;
  color: ${({ $isBraintree }) => ($isBraintree ? colors.neutral[8] : '#00a4b4')};
`;

export const TravelCard = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[3]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 4px;
  background-color: ${colors.neutral[1]};
`;

export const TravelCardTitle = styled.Text`
  margin-bottom: ${spacing[1]};
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;
