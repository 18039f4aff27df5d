/*
 * Shows one review as a sample, followed by a button that calls onOpenCommentPress. The
 * showOriginal state is held here so that TranslationButton can flip it and CommentItem can follow
 * it. A partner's review gets no translation button, so for it showOriginal keeps its starting
 * value, false.
 */
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import type { BnbReview } from '@/data/http';
import { REVIEW_STATUS } from '@/data/rules/reviewCodes';
import { Button } from '@/ui/widgets/Button';
import { BlockDivider, Section } from '@/ui/widgets/detailPage';
import { CommentItem } from '../blocks/CommentItem';
import { AllReviewsPlace } from './HighlightReview.styles';
import { TranslationButton } from './TranslationButton';

export type QuoteCommentProps = {
  /** Who wrote the review, as a REVIEW_STATUS; 0 when it doesn't matter. */
  status: number;
  /**
   * Null, undefined and an object without keys all leave out the review section; the divider and
   * the button below stay.
   */
  comment?: Partial<BnbReview> | null;
  onOpenCommentPress: () => void;
  isHalcyra: boolean;
};

/** One review as a taste, and the way to all of them. */
export function QuoteComment({ status, comment, onOpenCommentPress, isHalcyra }: QuoteCommentProps) {
  const { t } = useLocale();
  const [showOriginal, setShowOriginal] = useState(false);
  // Needs isHalcyra as well as the status: with OV_ONLY or BOTH the review counts as the site's
  // own even on a Halcyra stay.
  const isPartner = isHalcyra && status !== REVIEW_STATUS.OV_ONLY && status !== REVIEW_STATUS.BOTH;
  return (
    <>
      {!!comment && Object.keys(comment).length > 0 && (
        <Section>
          {!isPartner && <TranslationButton showOriginal={showOriginal} setShowOriginal={setShowOriginal} />}
          <CommentItem comment={comment as BnbReview} showOriginal={showOriginal} isPartner={isPartner} />
        </Section>
      )}
      <BlockDivider style={{ marginHorizontal: 0 }} />
      <AllReviewsPlace>
        <Button type="outline" isFluid testID="all-reviews" onPress={onOpenCommentPress}>
          {t('view.wording.read_more_ov_review')}
        </Button>
      </AllReviewsPlace>
    </>
  );
}
