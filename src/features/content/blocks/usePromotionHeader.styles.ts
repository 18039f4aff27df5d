import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

export const ShareButton = styled.Pressable`
  align-items: center;
  width: 48px;
`;

export const ShareIcon = styled(Icon).attrs({ name: 'share', size: 24, gapWidth: 0, color: colors.primary[5] })``;
