import { useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';
import { ROUTE_NAME_MAP } from '@/navigation';

/** The kinds of pages that are drawn from files, by their routes. */
export const PROMOTION_PAGE_TYPES = {
  PACKAGE: ROUTE_NAME_MAP.PACKAGE,
  JOURNEY: ROUTE_NAME_MAP.JOURNEY,
  THSR_PROMOTION: ROUTE_NAME_MAP.THSR_PROMOTION_PAGE,
} as const;

export type PromotionPageType = (typeof PROMOTION_PAGE_TYPES)[keyof typeof PROMOTION_PAGE_TYPES];

/** The file of one package or journey page. */
export function usePromotionConfig(kind: 'package' | 'journey', type: string | undefined) {
  return useQuery({
    queryKey: ['PromotionConfig', kind, type],
    queryFn: () => api.home.fetchPromotionConfig(kind, type ?? ''),
    enabled: Boolean(type),
  });
}

/** The file of the rail promotion page. */
export function useTHSRPromotionConfig() {
  return useQuery({ queryKey: ['THSRPromotionConfig'], queryFn: () => api.s3.getTHSRPromotion() });
}
