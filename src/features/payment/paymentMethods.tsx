import { Image } from 'react-native';

import { PAYMENT_METHOD_BRAINTREE, thirdPartyPayment } from '@/core/config';
import { useLocale } from '@/core/locale';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import type { RadioOption } from '@/ui/form/RadioButtonGroup';
import { PAYMENT_PICTURES } from '@/ui/paymentPictures';
import { TextWithLink } from '@/ui/widgets/TextWithLink';
import { CardFormFields } from './card/CardFormFields';
import { CardIcons } from './card/CardIcons';
import type { CardForm } from './card/useCardForm';
import {
  getLogoStyle,
  PaymentTypeDesc,
  PaymentTypeLink,
  PaymentTypeRow,
  PaymentTypeTitle,
  PaymentTypeTitleWrap,
} from './payment.styles';

export const CREDIT_CARD = 'creditCard';

type CardOption = { form: CardForm; channel: string; hasNextKeys?: boolean };

export function CardTitle({ channel }: { channel: string }) {
  const { t } = useLocale();
  return (
    <PaymentTypeTitleWrap testID="method-creditCard">
      <PaymentTypeRow>
        <PaymentTypeTitle>{t('payment.title.credit_card')}</PaymentTypeTitle>
        <CardIcons hasJcb={channel !== PAYMENT_METHOD_BRAINTREE} />
      </PaymentTypeRow>
    </PaymentTypeTitleWrap>
  );
}

export const getCardOption = ({ form, channel, hasNextKeys }: CardOption): RadioOption<string> => ({
  value: CREDIT_CARD,
  title: <CardTitle channel={channel} />,
  component: <CardFormFields form={form} channel={channel} hasNextKeys={hasNextKeys} />,
});

/** In the order in which guests see them. */
const WALLETS = ['apple_pay', 'line_pay', 'ipass_money', 'jko_pay', 'aftee'];

function WalletTitle({ channel, isDisabled, hasApplePay }: WalletState & { channel: string }) {
  const { t } = useLocale();
  const titles: Record<string, string> = {
    apple_pay: 'Apple Pay',
    line_pay: 'LINE Pay',
    ipass_money: t('member_order_payment_ipassmoney'),
    jko_pay: t('payment.jko_pay'),
    aftee: t('payment_aftee'),
  };
  const { source, width } = PAYMENT_PICTURES[channel]!;
  return (
    <PaymentTypeTitleWrap testID={`method-${channel}`}>
      <PaymentTypeRow>
        <PaymentTypeTitle $isDisabled={isDisabled}>{titles[channel]}</PaymentTypeTitle>
        <Image source={source} style={getLogoStyle(width, isDisabled)} resizeMode="contain" />
      </PaymentTypeRow>
      <WalletDescription channel={channel} isDisabled={isDisabled} hasApplePay={hasApplePay} />
    </PaymentTypeTitleWrap>
  );
}

function WalletDescription({ channel, isDisabled, hasApplePay }: WalletState & { channel: string }) {
  const { t } = useLocale();
  if (channel === thirdPartyPayment.APPLE_PAY) {
    if (hasApplePay) return null;
    const [before, after] = t('payment.apple_pay_warning').split('INSTRUCTION');
    return (
      <PaymentTypeDesc>
        {before}
        <PaymentTypeLink testID="apple-pay-instruction" onPress={() => navigate(ROUTE_NAME_MAP.APPLE_PAY_INSTRUCTION)}>
          {t('payment.apple_pay_instruction')}
        </PaymentTypeLink>
        {after}
      </PaymentTypeDesc>
    );
  }
  if (channel === thirdPartyPayment.AFTEE && isDisabled) {
    return (
      <TextWithLink
        text={t('member_order_payment_unavailable')}
        textStyle={{ fontSize: 12, lineHeight: 16 }}
        linkDecorationLine="none"
        onLinkPress={() => navigate(ROUTE_NAME_MAP.PAYMENT_RESTRICTION)}
      />
    );
  }
  const texts: Record<string, string> = {
    line_pay: t('payment.line_pay'),
    ipass_money: t('member_order_payment_ipassmoney_caption'),
    jko_pay: t('payment.jko_pay_desc'),
    aftee: t('member_order_payment_aftee_caption'),
  };
  return <PaymentTypeDesc>{texts[channel]}</PaymentTypeDesc>;
}

type WalletState = { isDisabled: boolean; hasApplePay: boolean };

/** The card, then the wallets that the order knows; those that can't be used now come last. */
export function getPaymentOptions({
  methods,
  allMethods,
  hasApplePay,
  ...card
}: CardOption & { methods: string[]; allMethods: string[]; hasApplePay: boolean }): RadioOption<string>[] {
  const wallets = WALLETS.filter((channel) => allMethods.includes(channel)).map((channel): RadioOption<string> => {
    const isDisabled = !methods.includes(channel) || (channel === thirdPartyPayment.APPLE_PAY && !hasApplePay);
    return {
      value: channel,
      disabled: isDisabled,
      title: <WalletTitle channel={channel} isDisabled={isDisabled} hasApplePay={hasApplePay} />,
    };
  });
  const options = [getCardOption(card), ...wallets];
  return [...options.filter(({ disabled }) => !disabled), ...options.filter(({ disabled }) => disabled)];
}
