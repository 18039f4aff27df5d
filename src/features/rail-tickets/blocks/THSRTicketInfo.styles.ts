/*
 * Layout of the ticket block: a header, a tinted band for the trips between two thin lines, and
 * rows with a label on the left and a value on the right.
 */
import styled, { css } from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  background-color: ${colors.neutral[0]};
`;

export const Header = styled.View`
  padding: ${spacing[4]};
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const ItineraryArea = styled.View`
  padding: 0 ${spacing[4]};
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${colors.neutral[3]};
  background-color: ${colors.primary[0]};
`;

export const TicketArea = styled.View`
  padding: 0 ${spacing[4]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const ItineraryWrapper = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[4]} 0;
`;

const bodyText = css`
  font-size: 14px;
  line-height: 20px;
`;

export const ItineraryTitle = styled.Text`
  ${bodyText}
  color: ${colors.neutral[6]};
`;

export const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[4]};
`;

export const TicketRow = styled(Row)`
  padding: ${spacing[4]} 0;
`;

/**
 * Keeps its width, up to 55% of the row; a longer label wraps at that limit, so the value has room
 * left.
 */
export const Label = styled.Text`
  ${bodyText}
  flex-shrink: 0;
  max-width: 55%;
  color: ${colors.neutral[6]};
`;

/**
 * React Native does not shrink texts by default; without `flex-shrink` a long value would run out
 * of the row instead of wrapping.
 */
export const Value = styled.Text`
  ${bodyText}
  flex-shrink: 1;
  text-align: right;
  color: ${colors.primary[9]};
`;
