/*
 * Styles the accordion's frame, its title row and the answer below, and sets the one duration that
 * its animations share.
 */
import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const TRANSITION_MS = 300;

/**
 * Clips the coloured title row to the rounded corners.
 */
export const Wrapper = styled.Pressable`
  overflow: hidden;
  border: 1px solid ${colors.neutral[3]};
  border-radius: 4px;
`;

export const AccordionSummary = styled(Animated.View)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${spacing[4]};
`;

/**
 * Shrinks so that a long title wraps instead of pushing the arrow out.
 */
export const AccordionTitle = styled.Text`
  flex-shrink: 1;
  margin-right: ${spacing[3]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const ArrowIcon = styled(Animated.View)``;

export const AccordionDetail = styled.View`
  padding: ${spacing[2]} ${spacing[4]} ${spacing[4]};
`;
