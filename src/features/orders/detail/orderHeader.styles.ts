import styled from 'styled-components/native';

import { basicTextStyle } from '@/features/pricing/blocks/amountRows.styles';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { Button as KitButton } from '@/ui/widgets/Button';

// The head of a booked order: where it stands, what was booked and how to reach it.

type Tinted = { $color?: string };

export const Content = styled.View<Tinted>`
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${({ $color = colors.neutral[0] }) => $color};
`;

export const TitleId = styled.Text<{ $isWide?: boolean }>`
  padding: ${spacing[4]} ${({ $isWide }) => ($isWide ? 0 : spacing[4])} 0 ${spacing[4]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const SubTitleId = styled.Text.attrs({ role: 'link', suppressHighlighting: true })`
  ${basicTextStyle}
  font-weight: 500;
  text-decoration: underline;
  text-decoration-color: ${colors.primary[5]};
  color: ${colors.primary[5]};
`;

export const ParentLink = styled.View`
  padding: ${spacing[1]} ${spacing[4]} 0;
`;

export const Header = styled.View<Tinted & { $isSpacious?: boolean }>`
  padding-top: ${({ $isSpacious }) => ($isSpacious ? spacing[4] : spacing[2])};
  background-color: ${({ $color = colors.neutral[0] }) => $color};
`;

export const NoticeBlock = styled.View<{ $bgColor?: string; $isLast?: boolean; $top?: boolean }>`
  padding: ${({ $top }) => ($top ? spacing[4] : 0)} ${spacing[4]} ${({ $isLast }) => ($isLast ? spacing[4] : 0)};
  background-color: ${({ $bgColor = 'transparent' }) => $bgColor};
`;

export const NoticeRow = styled.View<{ $top?: boolean }>`
  flex-direction: row;
  margin-top: ${({ $top }) => ($top ? spacing[2] : 0)};
`;

export const SubTitleWrapper = styled.View`
  flex: 1;
`;

export const SubTitle = styled.Text<Tinted>`
  ${basicTextStyle}
  color: ${({ $color = colors.neutral[7] }) => $color};
`;

const StatusIcon = styled(Icon).attrs({ size: 20, gapWidth: 8 })``;

export const NoticeIcon = styled(StatusIcon).attrs({ type: 'solid', name: 'exclamation-circle' })``;
export const CheckIcon = styled(StatusIcon).attrs({ type: 'solid', name: 'check-circle', color: colors.success[5] })``;
export const BanIcon = styled(StatusIcon).attrs({ type: 'line', name: 'bancircle', color: colors.neutral[7] })``;
export const CheckInIcon = styled(StatusIcon).attrs({ type: 'solid', name: 'check-in', color: colors.primary[5] })``;

export const ButtonSet = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
  width: 100%;
  padding: 0 ${spacing[4]};
`;

export const ButtonSetColumn = styled.View<{ $top?: boolean }>`
  flex: 1;
  margin-top: ${({ $top }) => ($top ? spacing[4] : 0)};
`;

export const StyledButton = styled(KitButton).attrs({ type: 'outline', isFluid: true })`
  margin-bottom: ${spacing[4]};
`;

export const Container = styled.View`
  background-color: ${colors.neutral[0]};
`;

export const Button = styled.Pressable.attrs({ role: 'button' })``;

export const BnbContent = styled.View`
  flex-direction: row;
  align-items: flex-start;
  justify-content: space-between;
  gap: ${spacing[4]};
  padding: ${spacing[4]};
`;

export const Title = styled.Text`
  flex: 1;
  font-size: 20px;
  font-weight: 700;
  line-height: 28px;
  color: ${colors.primary[5]};
`;

export const imageStyle = { width: 56, height: 56, borderRadius: 4 } as const;

export const AddressRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[4]};
  padding: 0 ${spacing[4]} ${spacing[4]};
`;

export const MapIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'map-marker',
  size: 20,
  gapWidth: 0,
  color: colors.primary[5],
})``;

const ContactIcon = styled(Icon).attrs({ type: 'solid', size: 20, color: colors.neutral[7] })``;

export const HomIcon = styled(ContactIcon).attrs({ name: 'home' })``;
export const PhoneIcon = styled(ContactIcon).attrs({ name: 'phone' })``;
export const RouteIcon = styled(ContactIcon).attrs({ name: 'map' })``;

export const ButtonWrapper = styled.View`
  flex-direction: row;
  padding: 0 ${spacing[4]} ${spacing[4]};
`;

export const ButtonMulti = styled.Pressable.attrs({ role: 'button' })<{ $isLast?: boolean }>`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  min-height: 40px;
  margin-right: ${({ $isLast }) => ($isLast ? 0 : spacing[2])};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 4px;
`;

export const BtnTitle = styled.Text`
  ${basicTextStyle}
  font-weight: 500;
  color: ${colors.neutral[7]};
`;
