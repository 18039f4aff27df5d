/*
 * Shows a single amount for a cancelled order with an explanation beneath it. The sign of the
 * refund price decides whether it is titled as a refund or as a further payment, and
 * getRefundExplanation supplies the text.
 */
import { envConfig, openInAppBrowser } from '@/core/config';
import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { PAYMENT_METHODS } from '@/data/rules/orderTables';
import { getRefundExplanation, type RefundedOrder } from '../getRefundExplanation';
import { SubTitleId, Title, TotalPrice } from './orderPrice.styles';
import { Block, Container, Content, Row, SubTitle, TitleWrapperRow } from './orderSection.styles';

/** What comes back of a cancelled order, or is still to be paid. */
export function RefundPrice({ data }: { data: RefundedOrder }) {
  const { t, formatMoney, locale } = useLocale();
  // A missing refund counts as 0 and is titled as a refund. A negative price means the guest still
  // owes money: -500 gets the additional payment title and is drawn as 500.
  const price = data.refund?.price ?? 0;
  const { exchange, paymentMethod } = data.amount;
  // All three conditions must hold, so an amount of 0 has no link even for this payment method and
  // locale.
  const hasLink = paymentMethod === PAYMENT_METHODS.LINE_PAY && price !== 0 && locale === LOCALE_ZH_TW;

  return (
    <Container testID="refund-price">
      <Content>
        <Block>
          <Row>
            <Title>{t(price < 0 ? 'member.cancel.additional_payment.amount' : 'member.title.refund_amount')}</Title>
            <TotalPrice $lineHeight={24}>{formatMoney(Math.abs(price), exchange.currency.payment)}</TotalPrice>
          </Row>
          <TitleWrapperRow>
            <SubTitle>
              {getRefundExplanation(data, t)}
              {!!hasLink && (
                <SubTitleId testID="refund-time-link" onPress={() => openInAppBrowser(envConfig.SUPPORT_URL)}>
                  {t('member.refund_explanation.check')}
                </SubTitleId>
              )}
            </SubTitle>
          </TitleWrapperRow>
        </Block>
      </Content>
    </Container>
  );
}
