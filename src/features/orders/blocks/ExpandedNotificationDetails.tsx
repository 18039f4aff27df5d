import { Fragment } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { Description, Image, SubTitle } from '@/features/rail-tickets/blocks/THSROrderNotification.styles';
import { openExternal } from '@/platform/openExternal';
import { TextWithLink } from '@/ui/widgets/TextWithLink';
import { TextBlockWithEmptyLine } from './TextBlockWithEmptyLine';

const PICTURE = require('../../../../assets/images/thsr_upselling_notification.webp');

const NOTES: { title: MessageKey; text: MessageKey; hasLink?: boolean }[] = [
  { title: 'view_block_thsr_upselling_tag_text4_title', text: 'view_block_thsr_upselling_tag_text4_des' },
  { title: 'view_block_thsr_upselling_tag_text5_title', text: 'view_block_thsr_upselling_tag_text5_des' },
  { title: 'view_block_thsr_upselling_tag_text6_title', text: 'view_block_thsr_upselling_tag_text6_des' },
  {
    title: 'view_block_thsr_upselling_tag_text7_title',
    text: 'view_block_thsr_upselling_tag_text7_des',
    hasLink: true,
  },
  { title: 'view_block_thsr_upselling_tag_text8_title', text: 'view_block_thsr_upselling_tag_text8_des' },
  { title: 'view_bnb_block_subtitle_THSR_Ticket_Types', text: 'view_bnb_block_description2_THSR_ticket_types' },
];

/** All rules for added rail tickets but how to add them. */
export function ExpandedNotificationDetails() {
  const { t } = useLocale();
  return (
    <>
      <Image source={PICTURE} defaultSource={PICTURE} />
      <Description>
        {NOTES.map(({ title, text, hasLink }) => (
          <Fragment key={title}>
            <SubTitle>{t(title)}</SubTitle>
            <TextBlockWithEmptyLine>{hasLink ? <AddressText text={t(text)} /> : t(text)}</TextBlockWithEmptyLine>
          </Fragment>
        ))}
        <SubTitle>{t('view_bnb_block_subtitle2_THSR_Cancellation_Policy')}</SubTitle>
        {'\n\n'}
        <AddressText text={t('view_bnb_block_des2_THSR_Cancellation_Policy')} />
      </Description>
    </>
  );
}

/** What is marked as a link in these texts is the address itself. */
function AddressText({ text }: { text: string }) {
  return <TextWithLink text={text} onLinkPress={(address) => void openExternal(address)} />;
}
