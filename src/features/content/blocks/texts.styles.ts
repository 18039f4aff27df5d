import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

// What promotion and cruise pages are written in.

export const SectionTitle = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const CardTitle = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const BodyText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

/** Beside a note that stands out. */
export const TagIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'tag',
  size: 20,
  gapWidth: 4,
  color: colors.danger[5],
})``;

export const NoteText = styled(BodyText)`
  flex-shrink: 1;
  color: ${colors.danger[5]};
`;
