import { thirdPartyPayment } from '@/core/config';
import { useLocale } from '@/core/locale';
import { Content, Dot, Logo, Notice, NoticeRow, NoticeTitle, Prefix, Provider } from './notices.styles';

/** What the guest should know before paying, and who handles the payment. */
export function PaymentNotice({ paymentType, isBraintree }: { paymentType: string; isBraintree: boolean }) {
  const { t } = useLocale();
  const texts =
    paymentType === thirdPartyPayment.AFTEE
      ? [t('member_order_payment_aftee_usage'), t('member_order_payment_aftee_notice')]
      : [
          t('payment.procautions_description.pay_within_15mins'),
          t(isBraintree ? 'payment.wording.braintree' : 'payment.wording.tappay'),
        ];
  return (
    <Notice testID="payment-notice">
      <NoticeTitle>{t('payment.title.procautions')}</NoticeTitle>
      {texts.map((text) => (
        <NoticeRow key={text}>
          <Dot>•</Dot>
          <Content>{text}</Content>
        </NoticeRow>
      ))}
      <Provider>
        <Prefix>Powered by</Prefix>
        <Logo $isBraintree={isBraintree}>{isBraintree ? 'Braintree' : 'TapPay'}</Logo>
      </Provider>
    </Notice>
  );
}
