import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { REVIEW_TYPES } from '@/data/rules/reviewCodes';
import { useAppSelector } from '@/data/store';
import { usePages } from './usePages';

export const REVIEW_LIST_LIMIT = 20;

/** The member's stays of one review state. */
export function useReviewOrders(reviewStatus: string, hasOrders: boolean) {
  const { locale } = useLocale();
  const token = useAppSelector(({ user }) => user.token);
  const { rows: orders, ...state } = usePages({
    queryKey: ['ReviewList', reviewStatus, locale, token],
    fetchPage: async (range) => {
      const isReviewed = reviewStatus === REVIEW_TYPES.REVIEWED ? 1 : 0;
      const { data } = await api.member.fetchReviewList({ locale, isReviewed, ...range }, asMember(token));
      return { rows: data.orders, totalCount: data.totalCount };
    },
    limit: REVIEW_LIST_LIMIT,
    enabled: hasOrders,
  });
  return { orders, ...state };
}
