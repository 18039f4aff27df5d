import styled, { css } from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Section = styled.View`
  margin-top: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  padding: ${spacing[4]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

const box = css`
  padding: ${spacing[4]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
`;

export const DateBox = styled.View`
  ${box}
  gap: ${spacing[1]};
  background-color: ${colors.primary[0]};
`;

export const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

export const DateSubtitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const DateText = styled.Text`
  font-size: 20px;
  font-weight: 700;
  line-height: 28px;
  color: ${colors.primary[9]};
`;

export const WeekText = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.primary[9]};
`;

export const PeopleBox = styled(Row)`
  ${box}
`;

export const PeopleTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const PeopleCount = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.primary[5]};
`;
