import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  padding: ${spacing[4]};
`;

export const SubTitle = styled.Text<{ $isGrey?: boolean }>`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${({ $isGrey }) => colors.neutral[$isGrey ? 6 : 8]};
`;

export const Failure = styled.View`
  gap: ${spacing[3]};
`;

/** The strip reaches both edges of the window. */
export const Chips = styled.View`
  margin: 0 -16px;
`;

export const Packages = styled.View`
  gap: ${spacing[3]};
  margin-top: ${spacing[4]};
`;

export const LoadingBox = styled.View`
  align-items: center;
  justify-content: center;
  height: 160px;
  margin-top: ${spacing[4]};
  border: 1px solid ${colors.neutral[3]};
  border-radius: 4px;
`;
