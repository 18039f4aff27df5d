import styled from 'styled-components/native';

import { isIOS } from '@/core/config';
import { deviceInfo } from '@/platform/deviceInfo';
import { colors, spacing } from '@/ui/tokens';

export const scrollStyle = { flex: 1, backgroundColor: colors.neutral[0] } as const;

export const Content = styled.View`
  margin: ${spacing[4]};
`;

export const Explanation = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: #424242;
`;

export const Field = styled.View`
  margin-top: ${spacing[4]};
`;

export const SendButton = styled.Pressable`
  align-items: center;
  justify-content: center;
  height: 50px;
  margin-top: ${spacing[4]};
  margin-bottom: ${isIOS && deviceInfo.hasNotch ? 34 : 0}px;
  border-radius: 4px;
`;

export const SendButtonText = styled.Text`
  font-size: 16px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;
