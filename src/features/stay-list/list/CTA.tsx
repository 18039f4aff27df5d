import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { ListPromotion } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Box, CampaignIcon, Label, ShortText, ViewButton } from './CTA.styles';

type CTAProps = Pick<ListPromotion, 'advertisementCode' | 'content'> & {
  position: number;
  getTracking: () => Record<string, unknown>;
};

/** A campaign in a line; its details open in a sheet. */
export function CTA({ advertisementCode, content, position, getTracking }: CTAProps) {
  const { t } = useLocale();

  function open() {
    ZuRivivere.logEvent('List_Click_Promotion_CTA', {
      ...getTracking(),
      ad_code: advertisementCode,
      clicked_position: position,
    });
    navigate(ROUTE_NAME_MAP.MARKDOWN_MODAL_SHEET, { title: content.title, content: content.markdown });
  }

  return (
    <Box testID={`promotion-${advertisementCode}`}>
      <CampaignIcon source={require('../../../../assets/images/campaign-tag.png')} />
      <ShortText>{content.shortText}</ShortText>
      <ViewButton accessibilityRole="button" testID={`promotion-view-${advertisementCode}`} onPress={open}>
        <Label>{t('view.button.view_campaign')}</Label>
      </ViewButton>
    </Box>
  );
}
