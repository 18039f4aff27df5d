/*
 * Sizes the square button and pins its two badges to the corner, out of the layout, so neither
 * shifts the icon.
 */
import styled from 'styled-components/native';

export const Button = styled.TouchableOpacity`
  align-items: center;
  justify-content: center;
  width: 48px;
  height: 48px;
`;

export const IconWrapper = styled.View``;

export const NewBadgeBox = styled.View`
  position: absolute;
  top: -8px;
  right: -8px;
`;

export const NotCompleteBadgeBox = styled.View`
  position: absolute;
  top: 6px;
  right: 8px;
`;
