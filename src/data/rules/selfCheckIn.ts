import { envConfig, openInAppBrowser } from '@/core/config';
import { LOCALE_EN_US, LOCALE_KO_KR } from '@/core/locale';
import { CHECK_IN_TYPE } from '@/core/utils';

/** Whether guests can let themselves in. */
export const getIsSelfCheckIn = (type: number | undefined): boolean =>
  type === CHECK_IN_TYPE.SELF_CHECK_IN || type === CHECK_IN_TYPE.SELF_CHECK_IN_WITH_FRONT_DESK;

const QUOTE_MARKS: Record<string, [string, string]> = { [LOCALE_KO_KR]: ["'", "'"], [LOCALE_EN_US]: ['"', '"'] };

/** Splits a text on self check-in, so that the article it names in quote marks can be a link. */
export function getSelfCheckInSeparatedContent(locale: string, text: string) {
  const [opening, closing] = QUOTE_MARKS[locale] ?? ['「', '」'];
  const start = text.indexOf(opening) + 1;
  const end = text.indexOf(closing, start);
  // A text that quotes nothing has no link.
  const [linkStart, linkEnd] = start > 0 && end > 0 ? [start, end] : [text.length, text.length];
  const articleLocale = locale === LOCALE_EN_US ? 'en-001' : locale;
  return {
    startText: text.slice(0, linkStart),
    linkText: text.slice(linkStart, linkEnd),
    endText: text.slice(linkEnd),
    handlePressLink: () =>
      openInAppBrowser(
        `${envConfig.HELP_CENTER_URL}hc/${articleLocale}/articles/${envConfig.SELF_CHECK_IN_ARTICLE_ID}`,
      ),
  };
}
