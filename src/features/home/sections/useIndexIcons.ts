import { useQuery } from '@tanstack/react-query';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { api } from '@/data/http';

/** The home screen's shortcuts, which only the Chinese app has. */
export function useIndexIcons() {
  const { locale } = useLocale();
  return useQuery({
    queryKey: ['IndexIcons', locale],
    queryFn: () => api.home.fetchIndexIcons({ locale }),
    enabled: locale === LOCALE_ZH_TW,
  });
}
