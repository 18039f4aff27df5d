/*
 * Styles the room screen: a block of facts in rows, then titled groups of labels that wrap, parted
 * by thin lines.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Scroller = styled.ScrollView`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Facts = styled.View`
  padding: 16px;
`;

export const RoomName = styled.Text`
  margin-bottom: 8px;
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const FactRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 4px;
`;

/**
 * Shrinking lets a long text wrap inside its row and leaves room for what stands beside it, such
 * as the popover of the extra guest fees.
 */
export const Fact = styled.Text`
  flex-shrink: 1;
  margin-right: 4px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Bold = styled.Text`
  font-weight: 700;
`;

/**
 * No padding at the bottom: the scroller's content adds that space, together with the safe area.
 */
export const Groups = styled.View`
  padding: 16px 16px 0;
`;

export const GroupTitle = styled.Text`
  margin-bottom: 12px;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Labels = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

export const Separator = styled.View`
  height: 1px;
  margin-bottom: 16px;
  background-color: ${colors.neutral[3]};
`;
