/*
 * Styles a notice: a title line with room for a dot, then a description and a day.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
`;

export const TitleLine = styled.View`
  flex-direction: row;
`;

/**
 * The 6px top margin plus half of the 8px height puts its centre at 10px, the middle of the
 * title's 20px first line.
 */
export const Dot = styled.View`
  width: 8px;
  height: 8px;
  margin: 6px 4px 0 0;
  border: 1px solid ${colors.neutral[0]};
  border-radius: 4px;
  background-color: ${colors.danger[5]};
`;

export const Title = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.primary[9]};
`;

export const Description = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Day = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
