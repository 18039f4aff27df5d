import { envConfig } from '@/core/config';
import type { ActivityRecord } from '@/data/http';

type ShareLinkInput = {
  activity: Pick<ActivityRecord, 'id' | 'isGroup'>;
  locale: string;
  activityStartDate: string | null;
};

/** The product on the web site, on the chosen day. */
export function getShareLink({ activity, locale, activityStartDate }: ShareLinkInput): string {
  const section = activity.isGroup ? 'group' : 'activity';
  const link = new URL(`${envConfig.WEB_SITE}${locale}/${section}/${activity.id}`);
  if (activityStartDate) link.searchParams.set('activityStartDate', activityStartDate);
  return link.href;
}
