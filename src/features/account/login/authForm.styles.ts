import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

// What the login and registration screens have in common.

export const scrollStyle = { flex: 1, backgroundColor: colors.neutral[0] } as const;

export const Content = styled.View`
  margin: 0 ${spacing[4]};
  padding-bottom: ${spacing[4]};
`;

export const NoticeWrap = styled.View`
  flex-direction: row;
  margin-top: ${spacing[4]};
  padding-right: 32px;
`;

export const NoticeText = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const UpsellingNoticeWrapper = styled.View`
  margin-top: ${spacing[4]};
`;

export const Field = styled.View`
  width: 100%;
  margin-top: ${spacing[4]};
`;

export const SubmitButton = styled.Pressable`
  align-items: center;
  justify-content: center;
  width: 100%;
  height: 50px;
  margin-top: ${spacing[4]};
  border-radius: 4px;
  background-color: ${colors.primary[5]};
`;

export const SubmitButtonText = styled.Text`
  font-size: 16px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;

export const TabLinkWrap = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  margin-top: ${spacing[4]};
`;

export const TabLinkText = styled.Text`
  margin-right: ${spacing[1]};
  font-size: 14px;
  line-height: 24px;
  color: ${colors.neutral[6]};
`;

export const tabLinkStyle = { textDecorationLine: 'underline' } as const;

export const forgetPasswordStyle = { marginTop: 16, lineHeight: 20, textDecorationLine: 'underline' } as const;
