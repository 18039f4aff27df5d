import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Frame = styled.View<{ $isFlat: boolean }>`
  ${({ $isFlat }) => $isFlat && 'min-height: 40px;'}
`;

export const row = { gap: 8, paddingHorizontal: 16 };

export const Group = styled.View``;

export const GroupLabel = styled.Text<{ $isHidden: boolean }>`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
  opacity: ${({ $isHidden }) => ($isHidden ? 0 : 1)};
`;

export const Marker = styled.View`
  flex-direction: row;
  align-items: center;
  height: 12px;
  margin-bottom: ${spacing[2]};
`;

/** Out of the flow: the pills alone make a group as wide as it is. */
export const LineWrap = styled.View`
  position: absolute;
  right: 0;
  left: 12px;
`;

export const Pills = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
`;

export const NextButton = styled.TouchableHighlight.attrs({
  accessibilityRole: 'button',
  activeOpacity: 1,
  underlayColor: colors.neutral[3],
})<{ $isFlat: boolean }>`
  position: absolute;
  top: ${({ $isFlat }) => ($isFlat ? `-${spacing[1]}` : spacing[10])};
  right: ${spacing[2]};
  align-items: center;
  justify-content: center;
  width: 48px;
  height: 48px;
  border-radius: 24px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 2px 6px rgba(0, 0, 0, 0.24);
`;
