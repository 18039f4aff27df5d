import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin-top: ${spacing[4]};
`;

/** Two of them share a row. */
export const ButtonBox = styled.View`
  min-width: 48%;
`;

export const LoginButtonWrap = styled.Pressable`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 48px;
  border-radius: 4px;
`;

export const FacebookButton = styled(LoginButtonWrap)`
  background-color: #1877f2;
`;

export const AppleButton = styled(LoginButtonWrap)`
  background-color: ${colors.neutral[9]};
`;

export const LoginButtonText = styled.Text.attrs({ numberOfLines: 1 })`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;

export const FacebookButtonText = styled(LoginButtonText)`
  margin-left: 6px;
`;

export const AppleButtonText = styled(LoginButtonText)`
  margin-left: 5px;
`;

export const FacebookIcon = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 24px;
  height: 24px;
`;

export const AppleLogoWrap = styled.View`
  margin-right: ${spacing[1]};
`;

export const AppleLogo = styled.Text`
  font-size: 24px;
  color: ${colors.neutral[0]};
`;
