import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { AmountTriple, OrderAmount, OrderPreview } from '@/data/http';
import { useCheckStore } from '@/data/store/useCheckStore';
import { Tax } from '@/features/pricing/blocks/Tax';
import { POPOVER_TYPES, Popover, QuestionPopover } from '@/ui/popover';
import { Button } from '@/ui/widgets/Button';
import { OrderSummarySection, type OrderSummarySectionProps } from '../OrderSummarySection';
import {
  InCashSection,
  PriceCaption,
  PriceRow,
  PriceTitle,
  PriceWrap,
  Row,
  SummaryWrap,
  TaxWrapper,
} from './Summary.styles';

export type SummaryProps = OrderSummarySectionProps & {
  currency?: Partial<OrderPreview['currency']>;
  finalPrice?: Partial<OrderAmount['final']>;
  tax?: Partial<AmountTriple>;
  inCash?: Partial<NonNullable<OrderAmount['inCash']>>;
  isLoading: boolean;
  onPressDetail: () => void;
};

/** What is being bought and what it costs, above each step to the payment. */
export function Summary({
  currency: { show = '', payment = '' } = {},
  finalPrice = {},
  tax = {},
  inCash = {},
  isLoading,
  onPressDetail,
  ...product
}: SummaryProps) {
  const { t, formatMoney } = useLocale();
  const { isGroup } = useCheckStore();
  const { isCruise } = getBnbTypeFlags(product.bnb.type?.id);
  const { payment: taxPaid = 0 } = tax;
  const { price: cash = 0 } = inCash;

  return (
    <SummaryWrap>
      <OrderSummarySection {...product} />
      <PriceRow>
        <PriceWrap>
          {show !== payment && (
            <Row testID="summary-payable">
              <PriceCaption>{`${t('check.title.payable_amount')} `}</PriceCaption>
              <PriceCaption>{formatMoney(finalPrice.priceToShowCurrencyShow ?? finalPrice.show, show)}</PriceCaption>
            </Row>
          )}
          <Row testID="summary-total">
            <PriceTitle>
              {`${t(isGroup || isCruise ? 'check_block_title_order_value_sum_tsp' : 'check.title.payment_amount')} `}
            </PriceTitle>
            <PriceTitle testID="check-total-price">
              {finalPrice.payment === undefined ? '' : formatMoney(finalPrice.payment, payment)}
            </PriceTitle>
          </Row>
          {taxPaid > 0 && payment !== '' && (
            <TaxWrapper>
              <Tax amount={taxPaid} currency={payment} popoverPosition={POPOVER_TYPES.RIGHT_BOTTOM} />
            </TaxWrapper>
          )}
        </PriceWrap>
        <Button
          testID="summary-detail"
          type="outline"
          size="small"
          isLoading={isLoading}
          disabled={isLoading}
          onPress={onPressDetail}
        >
          {t('check.button.see_total_amount_details')}
        </Button>
      </PriceRow>
      {cash > 0 && (
        <PriceRow testID="summary-in-cash" $inCash>
          <QuestionPopover
            type={POPOVER_TYPES.RIGHT_BOTTOM}
            contentComponent={<Popover.Text>{`${t('check_in_cash_description')} `}</Popover.Text>}
          />
          <InCashSection>{`${t('payment_in_cash_money')} ${formatMoney(cash, inCash.currency)}`}</InCashSection>
        </PriceRow>
      )}
    </SummaryWrap>
  );
}
