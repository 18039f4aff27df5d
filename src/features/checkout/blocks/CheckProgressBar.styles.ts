import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

const getColor = ({ $isActive }: { $isActive: boolean }) => ($isActive ? '#1ea1d6' : colors.neutral[4]);

export const Bar = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 45px;
  background-color: ${colors.neutral[0]};
`;

export const Step = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Circle = styled.View<{ $isActive: boolean }>`
  align-items: center;
  justify-content: center;
  width: 24px;
  height: 24px;
  border-radius: 12px;
  background-color: ${getColor};
`;

export const StepNumber = styled.Text.attrs({ allowFontScaling: false })`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[0]};
`;

/** In the middle of the gap between two circles. */
export const Connector = styled.View<{ $isActive: boolean }>`
  width: 16px;
  height: 1px;
  margin: 0 4px;
  background-color: ${getColor};
`;
