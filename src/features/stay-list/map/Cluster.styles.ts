/*
 * A bordered disc whose radius of 20 is half its side of 40, and the centred text that stands
 * inside it.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Circle = styled.View`
  align-items: center;
  justify-content: center;
  width: 40px;
  height: 40px;
  border: 1px solid ${colors.primary[9]};
  border-radius: 20px;
  background-color: ${colors.primary[1]};
`;

export const Count = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  text-align: center;
  color: ${colors.primary[9]};
`;
