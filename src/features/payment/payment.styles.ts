import type { ImageStyle } from 'react-native';
import styled from 'styled-components/native';

import { FormScrollView } from '@/ui/form/FormScrollView';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

// Shared by all screens on which something is paid.

export const Container = styled(FormScrollView)`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

const WhiteSection = styled.View`
  margin-bottom: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const AnnouncementWrap = styled.View`
  padding: ${spacing[4]};
`;

export const PaymentChannel = styled(WhiteSection)``;

export const DepositSection = styled(WhiteSection)``;

export const SectionTitle = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const SectionSubTitle = styled.Text`
  margin-top: ${spacing[1]};
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const PaymentTypeList = styled.View`
  margin: ${spacing[2]} -${spacing[4]} 0;
`;

export const DepositList = styled(PaymentTypeList)``;

export const PaymentTypeTitleWrap = styled.View`
  flex: 1;
  padding: 0 ${spacing[4]} 0 ${spacing[2]};
  gap: ${spacing[1]};
`;

export const PaymentTypeRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  gap: ${spacing[2]};
`;

export const PaymentTypeTitle = styled.Text<{ $isDisabled?: boolean }>`
  font-size: 14px;
  line-height: 20px;
  color: ${({ $isDisabled }) => ($isDisabled ? colors.neutral[5] : colors.neutral[7])};
`;

export const PaymentTypeDesc = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const PaymentTypeLink = styled.Text.attrs({ role: 'link' })`
  color: ${colors.primary[5]};
`;

export const getLogoStyle = (width: number, isDisabled: boolean): ImageStyle => ({
  width,
  height: 24,
  opacity: isDisabled ? 0.48 : 1,
});

export const CardIconWrap = styled.View`
  flex-direction: row;
  gap: ${spacing[1]};
`;

export const CardIcon = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  width: 36px;
  height: 24px;
  border: 1px solid #bdbdbd;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const CardIconText = styled.Text.attrs({ allowFontScaling: false })<{ $color: string }>`
  font-size: 10px;
  font-style: italic;
  font-weight: 800;
  line-height: 12px;
  color: ${({ $color }) => $color};
`;

export const CardIconDisc = styled.View<{ $color: string; $isSecond?: boolean }>`
  width: 14px;
  height: 14px;
  margin-left: ${({ $isSecond }) => ($isSecond ? '-5px' : 0)};
  border-radius: 7px;
  background-color: ${({ $color }) => $color};
`;

export const PaymentTypeItemWrap = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]} 48px;
`;

export const InputFieldWrap = styled.View`
  margin-top: ${spacing[4]};
`;

export const StyledCreditCardIcon = styled(Icon).attrs({
  type: 'line',
  size: 24,
  gapWidth: 0,
  color: colors.neutral[5],
})`
  position: absolute;
  top: 12px;
  right: 12px;
`;

export const InputTitleWrap = styled.View`
  margin-bottom: ${spacing[2]};
`;

export const InputTitleText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const DatePickerRow = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
`;

export const FlexItem = styled.View`
  flex: 1;
`;

export const NoticeUnPayWordingWrapper = styled.View`
  padding: ${spacing[2]} ${spacing[4]};
`;

export const NoticeUnPayWording = styled.Text`
  font-size: 12px;
  line-height: 16px;
  text-align: center;
  color: ${colors.neutral[6]};
`;

export const CheckoutButtonWrap = styled.View`
  padding: ${spacing[2]} ${spacing[4]};
`;

export const CancelButtonWrap = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]};
`;
