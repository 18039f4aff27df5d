/*
 * Touchable boxes and a label for the buttons of navigation headers.
 */
import styled from 'styled-components/native';

export const HeaderButton = styled.TouchableOpacity``;

/**
 * 48 holds an icon of 24 with a margin of 12 on both sides.
 */
export const Cross = styled.TouchableOpacity`
  width: 48px;
`;

export const SignUpButton = styled.TouchableOpacity`
  width: 72px;
`;

export const SignUpLabel = styled.Text`
  margin: 16px 0;
  padding-right: 16px;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  text-align: right;
  color: #1ea1d6;
`;
