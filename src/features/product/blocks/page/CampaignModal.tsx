import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { Tag } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { OfferRow } from '../../OfferRow';

type CampaignModalProps = { tag: Pick<Tag, 'info'>; eventName: string };

/** A campaign that the product takes part in; a press tells its terms. */
export function CampaignModal({ tag: { info }, eventName }: CampaignModalProps) {
  const { t } = useLocale();

  function handlePress() {
    ZuRivivere.logEvent(eventName, { group: 'check' });
    if (info) navigate(ROUTE_NAME_MAP.MARKDOWN_MODAL_SHEET, { title: info.contentTitle, content: info.content });
  }

  return (
    <OfferRow
      testID="campaign-tag"
      title={info?.contentTitle}
      button={t('view.button.view_campaign')}
      onPress={handlePress}
    />
  );
}
