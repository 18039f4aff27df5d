import { useLocale } from '@/core/locale';
import type { BnbComments } from '@/data/http';
import { REVIEW_STATUS } from '@/data/rules/reviewCodes';
import { generateRatingLevel } from '@/features/product/blocks/page/generateRatingLevel';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Block, BlockTitle } from '@/ui/widgets/detailPage';
import { BadgeRating } from './BadgeRating';
import { Divider, EmptyArea, PartnerScore, PartnerText, ScoreTitle, TitleRow } from './HighlightReview.styles';
import { NoReviews } from './NoReviews';
import { QuoteComment } from './QuoteComment';

export type HighlightReviewProps = {
  /** Nothing while it loads, or when it could not be loaded. */
  bnbComments: BnbComments | undefined;
  onQuoteCommentPress: () => void;
  /** A stay of the partner programme whose reviews come from partner sites too. */
  isHalcyra: boolean;
};

/** What guests say of a stay, in short. */
export function HighlightReview({ bnbComments, onQuoteCommentPress, isHalcyra }: HighlightReviewProps) {
  const { t } = useLocale();
  const { rate, numberOfReviews = 0, partnerRate, numberOfPartnerReviews = 0, reviewStatus } = bnbComments ?? {};
  const highlightReview = bnbComments?.highlightReview;
  const hasReviews = Boolean(bnbComments?.reviews?.length || bnbComments?.partnerReviews?.length);
  const hasPartnerScore =
    isHalcyra &&
    numberOfPartnerReviews > 0 &&
    (reviewStatus === REVIEW_STATUS.PARTNER_ONLY || reviewStatus === REVIEW_STATUS.BOTH);

  const score = rate?.overall ?? 0;
  const level = score >= 3 ? generateRatingLevel(score) : undefined;
  const title = [score, level && t(level), t('view.block.reviews_amount', { n: numberOfReviews })];
  return (
    <Block>
      {numberOfReviews > 0 ? (
        <TitleRow>
          <Icon type="solid" name="star" size={24} color={colors.primary[5]} />
          <ScoreTitle testID="reviews-title">{title.filter((part) => part !== undefined).join(' ')}</ScoreTitle>
        </TitleRow>
      ) : (
        <BlockTitle testID="reviews-title">{t('view.tag.title.review')}</BlockTitle>
      )}
      {!!hasPartnerScore && (
        <PartnerScore testID="partner-score">
          <PartnerText>{t('view_other_review_from_partner')}</PartnerText>
          <BadgeRating size="large" score={partnerRate?.overall ?? 0} count={numberOfPartnerReviews} showComment />
        </PartnerScore>
      )}
      {hasReviews ? (
        <Divider />
      ) : (
        <EmptyArea>
          <NoReviews />
        </EmptyArea>
      )}
      {!!highlightReview && (
        <QuoteComment
          status={isHalcyra ? (highlightReview.reviewStatus ?? 0) : 0}
          comment={highlightReview}
          onOpenCommentPress={onQuoteCommentPress}
          isHalcyra={isHalcyra}
        />
      )}
    </Block>
  );
}
