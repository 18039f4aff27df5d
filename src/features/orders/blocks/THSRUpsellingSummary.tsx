import { useLocale } from '@/core/locale';
import { ButtonWrapper, SummaryWrapper } from '@/features/checkout/blocks/THSRRoomSummary.styles';
import { Button } from '@/ui/widgets/Button';
import { THSRUpsellingLinkBlock, type THSRUpsellingLinkBlockProps } from '../upselling/THSRUpsellingLinkBlock';

/** What is being paid when rail tickets are added to an order. */
export function THSRUpsellingSummary({
  onDetailPress,
  ...product
}: THSRUpsellingLinkBlockProps & { onDetailPress: () => void }) {
  const { t } = useLocale();
  return (
    <SummaryWrapper testID="rail-add-on-summary">
      <THSRUpsellingLinkBlock {...product} />
      <ButtonWrapper>
        <Button testID="summary-detail" type="outline" isFluid onPress={onDetailPress}>
          {t('check.button.see_total_amount_details')}
        </Button>
      </ButtonWrapper>
    </SummaryWrapper>
  );
}
