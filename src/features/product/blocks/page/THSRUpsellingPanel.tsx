/*
 * Shows an offer row that opens the upselling screen when pressed, and passes its translated title
 * along so that the screen receives the same text.
 */
import { useLocale } from '@/core/locale';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { OfferRow } from '../../OfferRow';

/** Says that rail tickets can be added to the product. */
export function THSRUpsellingPanel() {
  const { t } = useLocale();
  const title = t('view_block_thsr_upselling_tag');
  return (
    <OfferRow
      isStrong
      testID="thsr-upselling-panel"
      title={title}
      button={t('view_block_button_view_campaign')}
      onPress={() => navigate(ROUTE_NAME_MAP.THSR_VIEW_UPSELLING, { title })}
    />
  );
}
