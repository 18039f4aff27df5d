import styled from 'styled-components/native';

import { basicTextStyle } from '@/features/pricing/blocks/amountRows.styles';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Heading = styled.View`
  padding: ${spacing[4]} ${spacing[4]} ${spacing[2]};
`;

export const ContactRow = styled.Pressable.attrs({ role: 'button' })`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${spacing[3]} ${spacing[4]};
`;

export const RowDivider = styled.View`
  height: 1px;
  margin: 0 ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

export const ContactText = styled.View`
  flex: 1;
`;

export const ContactLabel = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const ContactValue = styled.Text`
  ${basicTextStyle}
  color: ${colors.neutral[7]};
`;

export const ContactIcon = styled(Icon).attrs({ type: 'solid', size: 20, gapWidth: 0, color: colors.primary[5] })``;

export const ServicePicture = styled.Image`
  width: 24px;
  height: 24px;
`;
