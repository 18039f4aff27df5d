import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  border: 1px solid ${colors.neutral[3]};
  border-radius: 4px;
`;

export const InnerWrapper = styled.View`
  flex-shrink: 1;
  align-items: flex-start;
  gap: ${spacing[2]};
`;

export const Title = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const StyledText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const BoldText = styled.Text`
  font-weight: 700;
`;

export const FlightInfo = styled.Pressable`
  padding: ${spacing[1]} 0;
`;

export const FlightInfoWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const FlightInfoText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  text-decoration-line: underline;
  color: ${colors.neutral[7]};
`;
