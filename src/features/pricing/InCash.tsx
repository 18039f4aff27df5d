import { useLocale } from '@/core/locale';
import { InCashBlock, InCashRow, InCashText, Title, TotalPrice, TotalPriceWrapper } from './InCash.styles';

type InCashProps = {
  amount: number;
  currency: string;
  /** Inside the block of a booked order, which explains it itself. */
  isFromOrderDetail?: boolean;
};

/** What the guest pays at the property. */
export function InCash({ amount, currency, isFromOrderDetail = false }: InCashProps) {
  const { t, formatMoney } = useLocale();
  return (
    <InCashBlock testID="in-cash" $isFromOrderDetail={isFromOrderDetail}>
      <InCashRow>
        <Title>{t('payment_in_cash_money')}</Title>
        <TotalPriceWrapper>
          <TotalPrice>{formatMoney(amount, currency)}</TotalPrice>
        </TotalPriceWrapper>
      </InCashRow>
      {!isFromOrderDetail && <InCashText>{t('check_in_cash_description')}</InCashText>}
    </InCashBlock>
  );
}
