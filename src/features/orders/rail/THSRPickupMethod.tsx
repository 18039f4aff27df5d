import { envConfig } from '@/core/config';
import { type MessageKey, useLocale } from '@/core/locale';
import { openExternal } from '@/platform/openExternal';
import { LinkText } from '@/ui/widgets/LinkText';
import { Bullet, BulletMark, Guide, GuideText, Title } from './THSRTicketCredential.styles';

const LINK = '{link}';

type LinkedTextProps = { text: MessageKey; link: MessageKey; url: string };

const METHODS: LinkedTextProps[] = [
  {
    text: 'member.block.inblock_order_ticket_pickup_app.desc',
    link: 'member.block.inblock_order_ticket_pickup_app',
    url: envConfig.APP_PICKUP_URL,
  },
  {
    text: 'member.block.inblock_order_ticket_pickup_paper.desc',
    link: 'member.block.inblock_order_ticket_pickup_paper',
    url: envConfig.PAPER_PICKUP_URL,
  },
];

/** How to turn the codes into tickets. */
export function THSRPickupMethod() {
  const { t } = useLocale();
  return (
    <>
      <Title>{t('member.block.inblock_order_ticket_pickup_title')}</Title>
      <Guide>
        {METHODS.map((method) => (
          <Bullet key={method.text}>
            <BulletMark>•</BulletMark>
            <LinkedText {...method} />
          </Bullet>
        ))}
        <LinkedText
          text="member.block.inblock_order_info_link"
          link="pre.check_THSR.holiday.reminder.link"
          url={envConfig.THSR_NOTIFICATION_FAQ_LINK}
        />
      </Guide>
    </>
  );
}

function LinkedText({ text, link, url }: LinkedTextProps) {
  const { t } = useLocale();
  const [before, after] = t(text).split(LINK);
  return (
    <GuideText>
      {before}
      <LinkText testID={`${link}-link`} onPress={() => void openExternal(url)}>
        {t(link)}
      </LinkText>
      {after}
    </GuideText>
  );
}
