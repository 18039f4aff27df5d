import type { useLocale } from '@/core/locale';
import { getErrorCode } from '@/data/http';

/** The head of a failure's dialog, with the code that customer service asks for where the server gave one. */
export function getFailureTitle(error: unknown, t: ReturnType<typeof useLocale>['t']): string {
  const title = t('alert.wording.headsup');
  const code = getErrorCode(error);
  return code === undefined ? title : `${title} (${code})`;
}
