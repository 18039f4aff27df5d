/*
 * Lays out the scrolling page of one paid item.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * Has no padding itself, so the pictures can take the whole width; the texts get theirs from
 * Section.
 */
export const Screen = styled.ScrollView`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Section = styled.View`
  padding: ${spacing[4]};
`;

export const Title = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
