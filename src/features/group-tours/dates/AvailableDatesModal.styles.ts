/*
 * Styles for the list of departures: its container, the row with date and seat cells, the sold-out
 * text, the loading view and the gap between rows.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const ToursTableContainer = styled.View`
  flex: 1;
`;

/**
 * A plain object and not a styled component, because FlatList takes it through
 * contentContainerStyle.
 */
export const list = { padding: 16 };

export const TableRow = styled.View`
  flex-direction: row;
  align-items: flex-start;
  justify-content: space-between;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  border: 1px solid ${colors.neutral[3]};
  border-radius: 4px;
`;

export const DateCell = styled.View`
  gap: ${spacing[2]};
`;

export const DateText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const SeatInfoWrapper = styled.View`
  align-items: center;
  gap: ${spacing[2]};
`;

export const SoldOutText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const LoadingContainer = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;

/**
 * FlatList puts it between rows, so there is no extra gap before the first or after the last.
 */
export const ItemSeparator = styled.View`
  height: 8px;
`;
