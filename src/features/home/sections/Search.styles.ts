import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { Badge } from '@/ui/widgets/Badge';

export const SEARCH_HEIGHT = 244;

export const SearchWrapper = styled.View`
  justify-content: flex-end;
  height: ${SEARCH_HEIGHT}px;
  padding: 0 ${spacing[2]} ${spacing[4]};
`;

export const SearchContent = styled.View<{ $isCard: boolean }>`
  ${({ $isCard }) =>
    $isCard &&
    `
      height: 120px;
      border-radius: 8px;
      background-color: ${colors.neutral[0]};
    `}
`;

export const TabWrapper = styled.View`
  flex-direction: row;
  height: 56px;
  padding: 0 ${spacing[2]};
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const TabItem = styled.Pressable<{ $isActive: boolean }>`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  margin-bottom: -1px;
  border-bottom-width: 2px;
  border-bottom-color: ${({ $isActive }) => ($isActive ? colors.primary[5] : 'transparent')};
`;

export const StyledIcon = styled(Icon).attrs({ size: 24, gapWidth: 4 })``;

export const TextWrapper = styled.View``;

export const TabText = styled.Text.attrs({ numberOfLines: 1 })<{ $isActive: boolean }>`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${({ $isActive }) => ($isActive ? colors.primary[5] : colors.neutral[7])};
`;

export const StyledBadge = styled(Badge)`
  position: absolute;
  top: -10px;
  left: 100%;
`;

export const SearchBarWrapper = styled.View<{ $isCard: boolean }>`
  ${({ $isCard }) => $isCard && `flex: 1; justify-content: center;`}
  padding: 0 ${spacing[2]};
`;
