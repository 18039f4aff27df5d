import styled, { css } from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]} ${spacing[4]} 0;
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[4]};
  padding: ${spacing[4]} 0;
`;

const rowText = css`
  font-size: 14px;
  line-height: 20px;
`;

export const Label = styled.Text`
  ${rowText}
  color: ${colors.neutral[6]};
`;

export const Time = styled.Text`
  ${rowText}
  flex-shrink: 1;
  text-align: right;
  color: ${colors.primary[9]};
`;

export const Rule = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;
