import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Box = styled.View<{ $isSoldOut: boolean }>`
  gap: ${spacing[3]};
  padding: ${spacing[4]};
  border: 1px solid ${colors.neutral[3]};
  border-radius: 4px;
  background-color: ${({ $isSoldOut }) => colors.neutral[$isSoldOut ? 1 : 0]};
`;

export const PackageName = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Information = styled.Pressable`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[2]};
`;

export const InformationTexts = styled.View`
  flex: 1;
  gap: ${spacing[1]};
`;
