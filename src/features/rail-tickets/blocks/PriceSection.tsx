import { CURRENCY_TWD, useLocale } from '@/core/locale';
import { Button } from '@/ui/widgets/Button';
import { ButtonSectionWrapper, PriceText, PriceWrapper, Section } from './tripSelection.styles';

type PriceSectionProps = {
  /** None until it was asked for, and again after each change. */
  price: number | null;
  isLoading: boolean;
  isDisabled: boolean;
  /** Asks for the price, or goes on with it. */
  onSubmit: () => void;
  onLeave: () => void;
  testIDPrefix: string;
};

/** What the chosen tickets come to, and the ways on and back. */
export function PriceSection({ price, isLoading, isDisabled, onSubmit, onLeave, testIDPrefix }: PriceSectionProps) {
  const { t, formatMoney } = useLocale();
  return (
    <Section>
      <ButtonSectionWrapper>
        <PriceWrapper>
          <PriceText testID={`${testIDPrefix}-price`}>
            {t('pre_check_THSR_estimated_amount_calculation_des', {
              price: price === null ? '---' : formatMoney(price, CURRENCY_TWD, true).number,
            })}
          </PriceText>
        </PriceWrapper>
        <Button
          testID={`${testIDPrefix}-submit-btn`}
          size="large"
          isFluid
          isLoading={isLoading}
          disabled={isDisabled}
          onPress={onSubmit}
        >
          {t(price === null ? 'pre.check_THSR.estimated.amount.calculation.button' : 'check.button.next_step')}
        </Button>
        <Button
          testID={`${testIDPrefix}-leave-btn`}
          type="outline"
          level="secondary"
          size="large"
          isFluid
          onPress={onLeave}
        >
          {t('pre.check_THSR.return_to.room.type.button')}
        </Button>
      </ButtonSectionWrapper>
    </Section>
  );
}
