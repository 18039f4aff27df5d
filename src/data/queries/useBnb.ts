import { hashKey, type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { generateBnbQuery } from '@/data/builders/searchQueries';
import { api, type Bnb } from '@/data/http';
import { selectSearch, useAppSelector } from '@/data/store';
import { normalizeBnb } from '@/data/store/bnb';
import type { SearchCriteria } from '@/data/store/search/searchTypes';
import type { ThsrCriteria } from '@/data/store/useThsrCriteriaStore';
import { useRouteParams } from '@/navigation';
import { keepProduct } from './keepProduct';

export type StayId = number | string;

type Options = Omit<UseQueryOptions<Bnb>, 'queryKey' | 'queryFn'>;

type BnbInput = Options & {
  bnbId?: StayId;
  /** A booking's own dates and guests, in place of those of the search. */
  criteria?: SearchCriteria;
  /** The stay was reached from the property landing page, which has a search of its own. */
  isFromProperty?: boolean;
  /** A stay sold together with rail tickets takes its dates from `thsrCriteria`. */
  isTHSRHoliday?: boolean;
  thsrCriteria?: Pick<ThsrCriteria, 'checkInDate' | 'checkOutDate'>;
};

/**
 * The stay record for the dates and guests of the current search. All who ask alike share one request: blocks that are
 * drawn later take what is there, and a screen that wants it fresh says `refetchOnMount: true`.
 */
export function useBnb({ bnbId, criteria, isFromProperty, isTHSRHoliday, thsrCriteria, ...options }: BnbInput) {
  const { locale, currency } = useLocale();
  const search = useAppSelector(selectSearch(isFromProperty));
  const { lv, coupon } = useRouteParams('Bnb');
  const token = useAppSelector(({ user }) => user.token);
  const query = {
    ...generateBnbQuery(criteria ?? search.criteria, currency, lv, isTHSRHoliday, thsrCriteria),
    locale,
    ...(coupon && { couponCode: coupon }),
  };
  const visit = hashKey([bnbId, { ...query, locale: undefined, currency: undefined }]);

  const { data: bnb, ...state } = useQuery({
    // Without the login: one made on the page or in checkout would take the stay away, with all that was typed.
    queryKey: ['getBnb', visit, locale, currency],
    queryFn: async () =>
      normalizeBnb((await api.bnb.fetchBnbMeta(bnbId!, { ...query, access_token: token || undefined })).data),
    enabled: !!bnbId,
    refetchOnMount: false,
    placeholderData: keepProduct(visit),
    ...options,
  });
  return { ...state, bnb };
}
