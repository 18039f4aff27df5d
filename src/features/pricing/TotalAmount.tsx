import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderAmount, OrderThsr } from '@/data/http';
import { getTotalPrice } from './blocks/amountTables';
import { SubTotalPrice, TaxRow, TaxTotalPriceWrapper, TaxWrapper, Title, TotalPrice } from './blocks/orderPrice.styles';
import { Row } from './blocks/orderSection.styles';
import { Tax } from './blocks/Tax';

type TotalMoneySectionProps = {
  bnbType?: number;
  thsr?: Pick<OrderThsr, 'price'> | null;
  amount: Pick<OrderAmount, 'exchange' | 'final'>;
  /** The guest's own. */
  currencyType: string;
};

/** What the order costs. */
export function TotalMoneySection({ bnbType, thsr, amount, currencyType }: TotalMoneySectionProps) {
  const { t, formatMoney } = useLocale();
  const { isTHSRBnb, isTHSRUpselling } = getBnbTypeFlags(bnbType);
  // Rail prices come in the charged currency alone.
  const total =
    isTHSRBnb || isTHSRUpselling
      ? formatMoney(thsr?.price, amount.exchange.currency.payment)
      : formatMoney(getTotalPrice(amount), currencyType);
  return (
    <TaxRow>
      <Title>{t(isTHSRUpselling ? 'order_detail_total_amount' : 'check.subtitle.total_money')}</Title>
      <TotalPrice testID="order-total" $lineHeight={28}>
        {total}
      </TotalPrice>
    </TaxRow>
  );
}

type FinalMoneySectionProps = {
  bnbType?: number;
  thsr?: Pick<OrderThsr, 'price'> | null;
  final: Pick<OrderAmount['final'], 'payment'>;
  paymentCurrency: string;
};

/** What is charged for it. */
export function FinalMoneySection({ bnbType, thsr, final, paymentCurrency }: FinalMoneySectionProps) {
  const { t, formatMoney } = useLocale();
  const price = getBnbTypeFlags(bnbType).isTHSRBnb ? thsr?.price : final.payment;
  return (
    <TaxRow>
      <Title>{t('check.title.payment_amount')}</Title>
      <SubTotalPrice testID="order-final" $isHalcyra>
        {formatMoney(price, paymentCurrency)}
      </SubTotalPrice>
    </TaxRow>
  );
}

type TotalAmountProps = TotalMoneySectionProps &
  Pick<FinalMoneySectionProps, 'final'> & {
    isPriceDetails?: boolean;
    paymentCurrency?: string;
    tax?: { payment?: number };
  };

export function TotalAmount({
  isPriceDetails = false,
  amount,
  currencyType,
  final,
  paymentCurrency = '',
  tax = {},
  bnbType,
  thsr,
}: TotalAmountProps) {
  const { payment: taxPaid = 0 } = tax;
  if (isPriceDetails) {
    return (
      <Row>
        <FinalMoneySection bnbType={bnbType} thsr={thsr} final={final} paymentCurrency={paymentCurrency} />
      </Row>
    );
  }
  return (
    <Row>
      <TaxTotalPriceWrapper>
        <TotalMoneySection bnbType={bnbType} thsr={thsr} amount={amount} currencyType={currencyType} />
        {taxPaid > 0 && Boolean(paymentCurrency) && (
          <TaxWrapper>
            <Tax amount={taxPaid} currency={paymentCurrency} />
          </TaxWrapper>
        )}
      </TaxTotalPriceWrapper>
    </Row>
  );
}
