import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Leg = styled.View<{ $spaceBelow: number }>`
  flex-direction: row;
  margin-bottom: ${({ $spaceBelow }) => $spaceBelow}px;
`;

export const TagColumn = styled.View<{ $isShown: boolean }>`
  min-width: 40px;
  margin-right: ${spacing[2]};
  opacity: ${({ $isShown }) => ($isShown ? 1 : 0)};
`;

export const Details = styled.View`
  flex: 1;
  gap: ${spacing[1]};
`;

export const FlightName = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  column-gap: ${spacing[2]};
`;

export const Text = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const StrongText = styled(Text)`
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const Ends = styled.View`
  flex-direction: row;
`;

export const End = styled.View<{ $isRight?: boolean }>`
  flex: 1;
  align-items: ${({ $isRight = false }) => ($isRight ? 'flex-end' : 'flex-start')};
`;

export const Hour = styled(StrongText)`
  font-size: 20px;
  line-height: 28px;
`;

/** Beside the hours. */
export const ArrowPlace = styled.View`
  margin-top: 26px;
`;

export const Divider = styled.View`
  height: 1px;
  margin: ${spacing[4]} 0;
  background-color: ${colors.neutral[3]};
`;
