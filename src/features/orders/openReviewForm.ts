import { ZuRivivere } from '@/core/tracking';
import { withMember } from '@/data/withMember';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';

type ReviewedOrder = { reviewUrl?: string; bnbId: number };

/** The review form is a page of the web site, which learns from its address who writes. */
export function openReviewForm({ reviewUrl, bnbId }: ReviewedOrder, memberToken: string | null): void {
  navigate(ROUTE_NAME_MAP.REVIEW_FORM, { source: withMember(reviewUrl, memberToken) });
  ZuRivivere.logEvent('review_click_write_review', { bnb_id: bnbId });
}
