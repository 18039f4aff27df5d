import styled, { css } from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

const bodyText = css`
  font-size: 14px;
  line-height: 20px;
`;

export const Card = styled.View.attrs({ style: { boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.08)' } })`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]} 0;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  padding: 0 ${spacing[4]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const WaitingText = styled.Text`
  ${bodyText}
  margin-top: ${spacing[2]};
  padding: 0 ${spacing[4]};
  color: ${colors.neutral[7]};
`;

export const Codes = styled.View`
  margin: ${spacing[4]} 0;
  padding: ${spacing[2]} ${spacing[4]};
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${colors.neutral[3]};
  background-color: ${colors.primary[0]};
`;

export const CodeDivider = styled.View`
  height: 1px;
  margin: ${spacing[2]} 0;
  background-color: ${colors.neutral[3]};
`;

export const CodeRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[2]};
  padding: ${spacing[1]} 0;
`;

export const CodeTitle = styled.Text`
  ${bodyText}
  flex: 1;
  color: ${colors.neutral[6]};
`;

export const Code = styled.Text.attrs({ selectable: true })`
  ${bodyText}
  color: ${colors.primary[9]};
`;

export const CopyText = styled.Text.attrs({ role: 'button' })`
  ${bodyText}
  padding: ${spacing[1]} 0;
  color: ${colors.primary[5]};
`;

export const Guide = styled.View`
  gap: ${spacing[2]};
  margin-top: ${spacing[2]};
  padding: 0 ${spacing[4]};
`;

export const Bullet = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
`;

export const BulletMark = styled.Text`
  ${bodyText}
  color: ${colors.neutral[6]};
`;

export const GuideText = styled.Text`
  ${bodyText}
  flex-shrink: 1;
  color: ${colors.neutral[7]};
`;
