import { useLocale } from '@/core/locale';
import { formatTimestampWithTimezone } from '@/core/time';
import { Label, Row, Rule, Time, Title, Wrapper } from './OrderHistory.styles';

type Timestamp = number | null | undefined;

/** When an order was bought and when it was made. */
export function OrderHistory({ createdAt, acceptedAt }: { createdAt: Timestamp; acceptedAt: Timestamp }) {
  const { t } = useLocale();
  return (
    <Wrapper testID="order-history">
      <Title>{t('order_detail_order_history')}</Title>
      <Row>
        <Label>{t('order_detail_purchase_time')}</Label>
        <Time>{formatTimestampWithTimezone(acceptedAt)}</Time>
      </Row>
      <Rule />
      <Row>
        <Label>{t('order_detail_create_time')}</Label>
        <Time>{formatTimestampWithTimezone(createdAt)}</Time>
      </Row>
    </Wrapper>
  );
}
