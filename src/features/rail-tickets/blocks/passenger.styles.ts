import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export { FieldTitle, RadioButtonGroupWrapper } from '@/ui/form/RadioButtonGroup';

export const PassengerWrapper = styled.View<{ $isLast: boolean }>`
  gap: ${spacing[4]};
  margin-bottom: ${({ $isLast }) => ($isLast ? 0 : spacing[4])};
  padding-bottom: ${({ $isLast }) => ($isLast ? 0 : spacing[4])};
  border-bottom-width: ${({ $isLast }) => ($isLast ? 0 : 1)}px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const TWOnlyMessage = styled.Text`
  margin-top: ${spacing[2]};
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
