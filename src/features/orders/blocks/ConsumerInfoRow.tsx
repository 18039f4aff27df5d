import styled from 'styled-components/native';

import { basicTextStyle } from '@/features/checkout/blocks/amountRows.styles';
import { colors, spacing } from '@/ui/tokens';

export const ConsumerInfoRowWrapper = styled.View`
  gap: ${spacing[1]};
  margin-top: ${spacing[2]};
`;

const Row = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
`;

const Label = styled.Text`
  ${basicTextStyle}
  width: 120px;
  color: ${colors.neutral[6]};
`;

const Value = styled.Text`
  ${basicTextStyle}
  flex: 1;
  color: ${colors.neutral[7]};
`;

type ConsumerInfoRowProps = { label: string; value: string; testID?: string };

/** One thing known of a traveller. */
export function ConsumerInfoRow({ label, value, testID }: ConsumerInfoRowProps) {
  return (
    <Row testID={testID}>
      <Label>{label}</Label>
      <Value>{value}</Value>
    </Row>
  );
}
