import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { SectionContent } from '@/ui/widgets/detailPage';

export const Row = styled.View<{ $level: number }>`
  margin-left: ${({ $level }) => $level * 16}px;
  margin-bottom: ${({ $level }) => ($level === 0 ? spacing[2] : '0px')};
`;

export const Wrapper = styled.View`
  flex-direction: row;
  padding-left: ${spacing[4]};
`;

/** Its dot stands in the middle of the first line. */
export const Bullet = styled.View`
  width: 4px;
  height: 4px;
  margin: 10px 8px 0 0;
  border-radius: 2px;
  background-color: ${colors.neutral[7]};
`;

export const Desc = styled.View`
  flex: 1;
`;

export const RowDesc = styled(SectionContent)`
  line-height: 24px;
  white-space: pre-wrap;
`;
