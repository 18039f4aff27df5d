import { useLocale } from '@/core/locale';
import { Block, BlockTitle, SectionContent, SectionSpace, SectionTitle } from '@/ui/widgets/detailPage';

/** Questions on cancelling, whatever the room. */
export function RefundPolicy() {
  const { t } = useLocale();
  return (
    <Block>
      <BlockTitle>{t('view.tag.title.cancellation')}</BlockTitle>
      <SectionTitle>{t('view.title.how_to_know_cancel_policy')}</SectionTitle>
      <SectionContent textBreakStrategy="simple">{t('view.wording.cancel_info_desc')}</SectionContent>
      <SectionSpace />
      <SectionTitle>{t('view.title.cancel_question')}</SectionTitle>
      <SectionContent textBreakStrategy="simple">{t('view.wording.cancel_answer')}</SectionContent>
      <SectionSpace />
      <SectionTitle>{t('view.title.refund_info')}</SectionTitle>
      <SectionContent textBreakStrategy="simple">{t('view.wording.refund_related_notice_desc_5_7d')}</SectionContent>
    </Block>
  );
}
