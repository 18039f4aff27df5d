import { useLocale } from '@/core/locale';
import { StyledLink, THSRSectionTemplate } from '../THSRSectionTemplate';

/** What a guest must know before booking a stay with rail tickets. */
export function THSRNotice() {
  const { t } = useLocale();
  return (
    <THSRSectionTemplate
      title={t('view.bnb.block.title_THSR_important_information')}
      rows={[
        {
          title: t('view.bnb.block.subtitle_THSR_important.note.title'),
          description: [t('view.bnb.block.subtitle_THSR_important.note')],
        },
        {
          title: t('view.bnb.block.subtitle_THSR_Ticket_Types'),
          description: [t('view.bnb.block.description_THSR_ticket_types')],
        },
        {
          title: t('view.bnb.block.description_THSR_ticket_note.title'),
          description: [
            t('view.bnb.block.description_THSR_ticket_note.desc.message_1'),
            t('view.bnb.block.description_THSR_ticket_note.desc.message_2'),
            {
              description: [
                t('view.bnb.block.description_THSR_ticket_note.desc.message_2_1'),
                t('view.bnb.block.description_THSR_ticket_note.desc.message_2_2'),
                <StyledLink key="help" text={t('view.bnb.block.description_THSR_ticket_note.desc.message_2_3')} />,
              ],
            },
            t('view.bnb.block.description_THSR_ticket_note.desc.message_3'),
            t('view.bnb.block.description_THSR_ticket_note.desc.message_4'),
            t('view.bnb.block.description_THSR_ticket_note.desc.message_5'),
            t('view.bnb.block.description_THSR_ticket_note.desc.message_6'),
          ],
        },
        {
          title: t('view.bnb.block.description_THSR_accommodation_note.title'),
          description: [t('view.bnb.block.description_THSR_accommodation_note.desc')],
        },
      ]}
    />
  );
}
