import { useLocale } from '@/core/locale';
import { POPOVER_TYPES, Popover, type PopoverType, QuestionPopover } from '@/ui/popover';
import { TaxRow, TaxSection } from './Tax.styles';

type TaxProps = { amount: number; currency: string; popoverPosition?: PopoverType };

/** How much of a price is tax, and what that means. */
export function Tax({ amount, currency, popoverPosition = POPOVER_TYPES.LEFT_BOTTOM }: TaxProps) {
  const { t, formatMoney } = useLocale();
  return (
    <TaxRow testID="tax">
      <QuestionPopover
        type={popoverPosition}
        contentComponent={<Popover.Text>{`${t('check_tax_tooltip')} `}</Popover.Text>}
      />
      <TaxSection>{t('check_tax_included', { tax: formatMoney(amount, currency) })}</TaxSection>
    </TaxRow>
  );
}
