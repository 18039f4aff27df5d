/*
 * Styles the reviews screen: a tab bar whose tabs share the width equally, and list items with
 * thin dividers. The footer has a fixed height, so the list doesn't jump when the loading dots
 * come and go.
 */
import styled from 'styled-components/native';
import { colors } from '@/ui/tokens';
import { Label, StyledTouchableOpacity } from '@/ui/widgets/detailPage';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const TabBar = styled.View`
  flex-direction: row;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const Tab = styled(StyledTouchableOpacity)`
  flex: 1;
  align-items: center;
`;

export const TabLabel = styled(Label)`
  text-align: center;
`;

export const Item = styled.View`
  padding: 0 16px;
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const Footer = styled.View`
  align-items: center;
  justify-content: center;
  height: 40px;
  margin: 16px 0;
`;
