import type { ReactNode } from 'react';
import styled from 'styled-components/native';

import { basicTextStyle } from '@/features/pricing/blocks/amountRows.styles';
import { colors } from '@/ui/tokens';

const Row = styled.View`
  flex-direction: row;
`;

const Dot = styled.Text`
  ${basicTextStyle}
  width: 20px;
  text-align: center;
  color: ${colors.neutral[7]};
`;

const Content = styled.Text`
  ${basicTextStyle}
  flex: 1;
  color: ${colors.neutral[7]};
`;

/** A bullet with its text, which may hold links. */
export function ListDotItem({ text }: { text: ReactNode }) {
  return (
    <Row>
      <Dot>•</Dot>
      <Content>{text}</Content>
    </Row>
  );
}
