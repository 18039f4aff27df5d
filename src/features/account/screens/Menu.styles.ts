import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Greeting = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const GreetingTexts = styled.View`
  flex: 1;
  margin-left: ${spacing[4]};
`;

export const Hello = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Welcome = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const AuthButtons = styled.View`
  gap: ${spacing[2]};
  padding: 0 ${spacing[4]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Shortcuts = styled.View`
  flex-direction: row;
  padding: ${spacing[4]} ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const LogoutButton = styled.Pressable`
  align-items: center;
  padding: ${spacing[4]};
`;

export const LogoutText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.primary[5]};
`;

export const Version = styled.Text`
  padding: ${spacing[4]};
  font-size: 12px;
  line-height: 16px;
  text-align: center;
  color: ${colors.neutral[6]};
`;
