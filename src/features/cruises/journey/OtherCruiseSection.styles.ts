import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Band = styled.View`
  margin-top: ${spacing[6]};
  padding-top: ${spacing[4]};
  background-color: ${colors.neutral[2]};
`;

export const ButtonBlock = styled.View`
  flex-direction: row;
  padding: 0 ${spacing[4]};
`;

export const Placeholder = styled.View<{ $height: number }>`
  height: ${({ $height }) => $height}px;
`;

export const PriceBlock = styled.View`
  flex-direction: row;
  flex-grow: 1;
  align-items: flex-end;
  justify-content: flex-end;
  gap: ${spacing[1]};
`;

export const PriceCurrency = styled.Text`
  font-size: 12px;
  line-height: 24px;
  color: ${colors.primary[7]};
`;

export const PriceText = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  color: ${colors.primary[7]};
`;
