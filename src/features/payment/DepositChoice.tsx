import { PAYMENT_METHOD_BRAINTREE } from '@/core/config';
import { type MessageKey, useLocale } from '@/core/locale';
import { DEPOSIT_DEFAULT_CURRENCY, DEPOSIT_TYPE_STATUS_TEXT, DEPOSIT_TYPES } from '@/data/rules/orderTables';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import {
  DepositList,
  DepositSection,
  PaymentTypeDesc,
  PaymentTypeTitle,
  PaymentTypeTitleWrap,
  SectionSubTitle,
  SectionTitle,
} from './payment.styles';
import type { PaymentOrder } from './usePaymentOrder';

const NO_DEPOSIT = 3;

/** Why a deposit can't be paid first, or nothing when it can. */
export function getDepositObstacle({ detail, cardChannel }: Pick<PaymentOrder, 'detail' | 'cardChannel'>) {
  const deposit = detail.depositTypes?.find(({ type }) => type === DEPOSIT_TYPES.PARTIAL);
  const texts: Record<number, MessageKey> = DEPOSIT_TYPE_STATUS_TEXT;
  if (deposit?.disabled) return texts[deposit.status] ?? texts[NO_DEPOSIT];
  // That processor takes the whole amount only: a guest who chose the deposit would pay everything.
  return cardChannel === PAYMENT_METHOD_BRAINTREE ? texts[NO_DEPOSIT] : undefined;
}

type DepositChoiceProps = {
  order: PaymentOrder;
  depositType: number | null;
  onChange: (depositType: number) => void;
};

/** A deposit now and the balance later, or all at once. */
export function DepositChoice({ order, depositType, onChange }: DepositChoiceProps) {
  const { t, formatMoney } = useLocale();
  const { depositPrice, balancePrice, balanceDate = '' } = order.detail.tour ?? {};
  const write = (amount = 0) => formatMoney(amount, DEPOSIT_DEFAULT_CURRENCY, true).number;
  const obstacle = getDepositObstacle(order);

  function renderDeposit(title: string, description: string, isDisabled = false) {
    return (
      <PaymentTypeTitleWrap>
        <PaymentTypeTitle $isDisabled={isDisabled}>{title}</PaymentTypeTitle>
        <PaymentTypeDesc>{description}</PaymentTypeDesc>
      </PaymentTypeTitleWrap>
    );
  }

  return (
    <DepositSection testID="deposit-section">
      <SectionTitle>{t('payment_tsp_amount_block_title')}</SectionTitle>
      <SectionSubTitle>{t('payment_tsp_amount_block_des')}</SectionSubTitle>
      <DepositList>
        <RadioButtonGroup
          testIDPrefix="deposit"
          selectedValue={depositType}
          onChange={onChange}
          radioButtons={[
            {
              value: DEPOSIT_TYPES.PARTIAL,
              disabled: obstacle !== undefined,
              title: renderDeposit(
                t('payment_tsp_amount_block_pay_deposit', { depositTotal: write(depositPrice) }),
                obstacle
                  ? t(obstacle)
                  : t('payment_tsp_amount_block_pay_deposit_des', {
                      balance: write(balancePrice),
                      datetime: balanceDate,
                    }),
                obstacle !== undefined,
              ),
            },
            {
              value: DEPOSIT_TYPES.FULL,
              title: renderDeposit(
                t('payment_tsp_amount_block_pay_all', { amount: write(order.amount.final?.payment) }),
                t('payment_tsp_amount_block_pay_all_des'),
              ),
            },
          ]}
        />
      </DepositList>
    </DepositSection>
  );
}
