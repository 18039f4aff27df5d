import styled from 'styled-components/native';

import { FormScrollView } from '@/ui/form/FormScrollView';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled(FormScrollView)`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Counters = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[4]};
`;

export const Title = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const PopoverGroup = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const StyledText = styled.Text`
  margin-left: ${spacing[1]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

/** Ends above the search button, which lies over the page. */
export const ExpandedSection = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  row-gap: ${spacing[4]};
  padding-bottom: 100px;
`;

export const SelectorWrapper = styled.View<{ $isLeft: boolean }>`
  width: 50%;
  ${({ $isLeft }) => ($isLeft ? 'padding-right' : 'padding-left')}: ${spacing[2]};
`;
