import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Container = styled.View`
  z-index: 0;
`;

/** Lies behind the page header when the bar sticks below it. */
export const Placeholder = styled.View<{ $height: number }>`
  z-index: 0;
  height: ${({ $height }) => $height}px;
`;

export const TabScroller = styled.ScrollView.attrs({ contentContainerStyle: { flexGrow: 1 } })`
  flex-grow: 0;
  background-color: ${colors.neutral[0]};
`;

export const Row = styled.View`
  flex: 1;
  flex-direction: row;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

// The mark of the selected tab lies over the bar's own rule.
export const StyledTouchableOpacity = styled.TouchableOpacity<{ selected: boolean }>`
  margin-bottom: -1px;
  border-bottom-width: 2px;
  border-bottom-color: ${({ selected }) => (selected ? colors.primary[5] : 'transparent')};
`;

export const Label = styled.Text<{ selected: boolean }>`
  padding: 16px 16px 14px;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${({ selected }) => (selected ? colors.primary[5] : colors.neutral[7])};
`;
