import { ZuRivivere } from '@/core/tracking';
import { getReviewFormAddress } from '@/features/member-lists/blocks/getReviewFormAddress';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';

type ReviewedOrder = { reviewUrl?: string; bnbId: number };

export function openReviewForm({ reviewUrl, bnbId }: ReviewedOrder, memberToken: string | null): void {
  navigate(ROUTE_NAME_MAP.REVIEW_FORM, { source: getReviewFormAddress(reviewUrl, memberToken) });
  ZuRivivere.logEvent('review_click_write_review', { bnb_id: bnbId });
}
