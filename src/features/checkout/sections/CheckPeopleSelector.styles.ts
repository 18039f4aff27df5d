import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { CHILD_ROOM_STATUS, type ChildRoomStatus } from './roomPlaces';

export const Title = styled.Text`
  margin-bottom: ${spacing[4]};
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const AgesTitle = styled.Text`
  margin: ${spacing[4]} 0 ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const Badges = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${spacing[2]};
`;

type Look = { $status: ChildRoomStatus };

const isSelected = ({ $status }: Look) => $status === CHILD_ROOM_STATUS.SELECTED;

export const Badge = styled.Pressable<Look>`
  padding: ${spacing[2]} ${spacing[4]};
  border: 1px solid ${(look) => (isSelected(look) ? colors.primary[5] : colors.neutral[4])};
  border-radius: 20px;
  background-color: ${(look) => (isSelected(look) ? colors.primary[0] : colors.neutral[0])};
  opacity: ${({ $status }) => ($status === CHILD_ROOM_STATUS.DISABLED ? 0.48 : 1)};
`;

export const BadgeText = styled.Text<Look>`
  font-size: 14px;
  line-height: 20px;
  color: ${(look) => (isSelected(look) ? colors.primary[5] : colors.neutral[7])};
`;
