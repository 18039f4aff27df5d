import { envConfig } from '@/core/config';
import { type MessageKey, useLocale } from '@/core/locale';
import { openExternal } from '@/platform/openExternal';
import { NoticeLink, NoticeStrong } from './esim.styles';

export type ESimNoticeItem = {
  text: MessageKey;
  /** Opened from the phrase. */
  link?: string;
  /** The phrase that is put into the text. */
  subText?: MessageKey;
  /** Where it goes. */
  replaceText?: string;
};

/** What guests have to know before they install an eSIM. */
export const getESimNoticeItems = (): ESimNoticeItem[] => [
  {
    text: 'order_usimsa_voucher_notice_content1',
    subText: 'order_usimsa_voucher_notice_content_once',
    replaceText: '{highLightText}',
  },
  { text: 'order_usimsa_voucher_notice_content2' },
  { text: 'order_usimsa_voucher_notice_content3' },
  { text: 'order_usimsa_voucher_notice_content4' },
  { text: 'order_usimsa_voucher_notice_content5' },
  {
    text: 'order_usimsa_voucher_notice_content6',
    subText: 'order_usimsa_voucher_notice_direction',
    link: envConfig.USIMSA_LINKS.TROUBLESHOOTING_GUIDE,
    replaceText: '{link}',
  },
];

/** A phrase inside a text: a link, or else bold. */
export function NoticeHighLightText({ text, link }: { text: MessageKey; link?: string }) {
  const { t } = useLocale();
  if (!link) return <NoticeStrong>{t(text)}</NoticeStrong>;
  return <NoticeLink onPress={() => openExternal(link)}>{t(text)}</NoticeLink>;
}

type HighLighted = { localeKey: MessageKey; linkText?: MessageKey; linkUrl?: string; replaceText?: string };

/** The text of a notice with its phrase in place. */
export function renderTextWithHighLightText(
  { localeKey, linkText, linkUrl, replaceText }: HighLighted,
  t: ReturnType<typeof useLocale>['t'],
) {
  if (!replaceText || !linkText) return t(localeKey);
  const [before, after] = t(localeKey).split(replaceText);
  return (
    <>
      {before}
      <NoticeHighLightText text={linkText} link={linkUrl} />
      {after}
    </>
  );
}
