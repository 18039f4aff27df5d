import styled from 'styled-components/native';

import { FormScrollView } from '@/ui/form/FormScrollView';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled(FormScrollView)`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Content = styled.View<{ $bottom: number }>`
  gap: ${spacing[4]};
  padding: 16px 16px ${({ $bottom }) => $bottom + 16}px;
`;

export const PackageTitle = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const FlightRow = styled.Pressable`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const FlightCount = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[1]};
`;

export const RowText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;
