/*
 * Lays out a fixed explanation from translated texts: a page title, three pairs of subtitle and
 * text, and the expandable details at the end. It depends on no order, and its wording changes
 * with the locale's messages.
 */
import { useLocale } from '@/core/locale';
import { ExpandedNotificationDetails } from '@/features/orders/blocks/ExpandedNotificationDetails';
import { TextBlockWithEmptyLine } from '@/features/orders/blocks/TextBlockWithEmptyLine';
import { Description, SubTitle } from '@/features/rail-tickets/blocks/THSROrderNotification.styles';
import { Page, PageTitle } from './THSRUpsellingViewNotification.styles';

/**
 * TypeScript merges this into the shared RouteParams interface, so the key must not clash with one
 * that another screen declares with a different type.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    THSRViewUpselling: { title?: string };
  }
}

/** How rail tickets can be added to a stay, for guests who have not booked it yet. */
export function THSRUpsellingViewNotification() {
  const { t } = useLocale();
  // The last text joins its note in the same block and turns off the empty line below it.
  return (
    <Page testID="thsr-upselling-explanation">
      <PageTitle>{t('view_block_thsr_upselling_tag_title')}</PageTitle>
      <Description>
        <SubTitle>{t('view_block_thsr_upselling_tag_text1_title')}</SubTitle>
        <TextBlockWithEmptyLine>{t('view_block_thsr_upselling_tag_text1_des')}</TextBlockWithEmptyLine>
        <SubTitle>{t('view_block_thsr_upselling_tag_text2_title')}</SubTitle>
        <TextBlockWithEmptyLine>{t('view_block_thsr_upselling_tag_text2_des')}</TextBlockWithEmptyLine>
        <SubTitle>{t('view_block_thsr_upselling_tag_text3_title')}</SubTitle>
        <TextBlockWithEmptyLine disabledBottomEmptyLine>
          {t('view_block_thsr_upselling_tag_text3_des')}
          {t('view_block_thsr_upselling_tag_text3_des_note')}
        </TextBlockWithEmptyLine>
      </Description>
      <ExpandedNotificationDetails />
    </Page>
  );
}
