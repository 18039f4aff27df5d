/*
 * Styles a pressable city row with an image, two lines of text and a divider below.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * An `activeOpacity` of 1 keeps the content fully opaque while the underlay colour shows.
 */
export const PressWrap = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: colors.primary[0] })`
  background-color: ${colors.neutral[0]};
`;

export const Content = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[3]} ${spacing[4]};
`;

export const InnerWrapper = styled.View`
  flex: 1;
  margin-left: ${spacing[3]};
`;

export const Title = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const SubTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

/**
 * The left border in the background colour covers the line's start, so it appears inset by the
 * row's own padding.
 */
export const Divider = styled.View`
  height: 1px;
  border-left-width: ${spacing[4]};
  border-left-color: ${colors.neutral[0]};
  background-color: ${colors.neutral[3]};
`;
