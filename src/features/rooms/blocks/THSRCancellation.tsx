import { useLocale } from '@/core/locale';
import { StyledLink, THSRSectionTemplate } from '../THSRSectionTemplate';

/** How a stay with rail tickets is cancelled. */
export function THSRCancellation() {
  const { t } = useLocale();
  return (
    <THSRSectionTemplate
      title={t('view.bnb.block.subtitle_THSR_Cancellation_Policy')}
      rows={[
        {
          description: [
            t('view.bnb.block.subtitle_THSR_Cancellation_Policy_part1'),
            <StyledLink key="how" text={t('view.bnb.block.subtitle_THSR_Cancellation_Policy_part2')} />,
            t('view.bnb.block.subtitle_THSR_Cancellation_Policy_part3'),
          ],
        },
      ]}
    />
  );
}
