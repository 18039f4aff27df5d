import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';
import { StillPressable } from '@/ui/widgets/StillPressable';

const SHADE = 'rgba(0, 0, 0, 0.7)';

export const PHOTO_HEIGHT = 260;

export const Wrapper = styled.View`
  position: relative;
  height: ${PHOTO_HEIGHT}px;
  background-color: ${colors.neutral[2]};
`;

export const Photo = styled(StillPressable)`
  height: ${PHOTO_HEIGHT}px;
`;

export const PlayPlace = styled.View`
  position: absolute;
  top: 50%;
  left: 50%;
  width: 48px;
  height: 48px;
  margin-top: -24px;
  margin-left: -24px;
`;

export const Counter = styled.View`
  position: absolute;
  right: 8px;
  bottom: 16px;
  padding: 4px 8px;
  border-radius: 4px;
  background-color: ${SHADE};
`;

export const SmallText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
`;

export const badge = {
  wrap: {
    position: 'absolute',
    left: 8,
    bottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 4,
    borderRadius: 4,
    backgroundColor: SHADE,
  },
  choiceIcon: { width: 16, height: 16, marginRight: 4 },
  newText: { color: colors.neutral[0] },
} as const;
