import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const contentStyle = { flexGrow: 1, paddingBottom: 24 };

const CONTENT_HEIGHT = 72;
const DIVIDER_HEIGHT = 1;

export const LIST_ROW_HEIGHT = CONTENT_HEIGHT + DIVIDER_HEIGHT;

export const Footer = styled.View`
  height: 24px;
`;

export const ListWarp = styled.View`
  background-color: ${colors.neutral[0]};
`;

export const ListItem = styled.Pressable<{ $isPressed: boolean }>`
  background-color: ${({ $isPressed }) => ($isPressed ? '#DCF1FA' : colors.neutral[0])};
`;

export const ListItemContent = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  height: ${CONTENT_HEIGHT}px;
  padding-left: ${spacing[4]};
`;

export const LabelText = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: #131d38;
`;

export const ArrowWrap = styled.View`
  margin-right: ${spacing[4]};
`;

export const Mark = styled(Icon).attrs<{ $isSelected: boolean }>(({ $isSelected }) => ({
  type: $isSelected ? 'solid' : 'line',
  name: $isSelected ? 'circle-dot' : 'circle',
  color: $isSelected ? '#1EA1D6' : '#BDBDBD',
  size: 24,
  gapWidth: 0,
}))<{ $isSelected: boolean }>``;

export const ListDivider = styled.View`
  height: ${DIVIDER_HEIGHT}px;
  margin-left: ${spacing[4]};
  background-color: #eee;
`;
