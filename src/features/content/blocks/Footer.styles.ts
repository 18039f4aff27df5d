/*
 * Styles the contact bar: a footer fixed over the page's lower edge, a row for the buttons, and
 * their faces, icons and labels.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

/**
 * Being absolute, it takes no room in the layout, so the page must leave space under its content.
 * The bottom inset keeps the buttons above the home indicator.
 */
export const FixedFooter = styled(SafeAreaView).attrs({ edges: ['bottom'] })`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 -2px 6px rgba(0, 0, 0, 0.16);
`;

export const ButtonGroup = styled.View`
  flex-direction: row;
  gap: ${spacing[4]};
  min-height: 52px;
  padding: ${spacing[1.5]} ${spacing[4]};
`;

/**
 * Grows to the height of the pressable around it, so faces stay equally high when one label wraps.
 */
export const ButtonContent = styled.View`
  flex-direction: row;
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  min-height: 40px;
  border: 1px solid ${colors.primary[5]};
  border-radius: 4px;
`;

export const PhoneIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'phone',
  size: 16,
  gapWidth: 4,
  color: colors.primary[5],
})``;

export const LineIcon = styled.Image.attrs({ source: require('../../../../assets/images/contact-line.png') })`
  width: 16px;
  height: 16px;
  margin-right: ${spacing[1]};
`;

export const ButtonText = styled.Text`
  flex-shrink: 1;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  text-align: center;
  color: ${colors.primary[5]};
`;
