import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export { Header, Title } from './section.styles';

export const Container = styled.View`
  margin: ${spacing[2]} 0 ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Content = styled.View`
  padding: ${spacing[4]};
`;

export const SectionContent = styled.Text<{ $withMargin?: boolean }>`
  margin-bottom: ${({ $withMargin }) => ($withMargin ? spacing[4] : 0)};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const ButtonContainer = styled.View`
  margin-top: ${spacing[4]};
`;

export const UpsellingRefundButtonWrapper = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;
