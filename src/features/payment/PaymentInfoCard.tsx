import { Fragment } from 'react';

import { Card, Divider, Due, DueValue, Label, Row, Title, Value } from './PaymentInfoCard.styles';

type Line = { left: string; right: string };

type PaymentInfoCardProps = { title?: string; items?: readonly Line[]; footer?: Line };

/** Amounts one below the other, and at the end the one that is due. */
export function PaymentInfoCard({ title = '', items = [], footer = { left: '', right: '' } }: PaymentInfoCardProps) {
  return (
    <Card testID="payment-info">
      <Title>{title}</Title>
      {items.map(({ left, right }, index) => (
        <Fragment key={`${left}${right}`}>
          {index > 0 && <Divider />}
          <Row>
            <Label>{left}</Label>
            <Value>{right}</Value>
          </Row>
        </Fragment>
      ))}
      <Due>
        <Label>{footer.left}</Label>
        <DueValue testID="payment-due">{footer.right}</DueValue>
      </Due>
    </Card>
  );
}
