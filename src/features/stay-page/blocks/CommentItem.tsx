/*
 * Renders one guest review as a card with its score, date, text and, on request, the host's reply.
 * A single choice between original and translation serves both the review and the reply, so they
 * switch together. Partner reviews can show a title and a site logo, while other reviews can show
 * tags.
 */
import { dateLibrary, useLocale } from '@/core/locale';
import type { BnbReview } from '@/data/http';
import { displayReviewCM } from '@/data/rules/reviewCodes';
import { RatingScoreStatus } from '@/features/product/blocks/page/RatingScoreStatus';
import { ShowMoreText } from '@/ui/widgets/ShowMoreText';
import { AvatarGroup } from '../reviews/AvatarGroup';
import { HostReply } from '../reviews/HostReply';
import { ReportReview } from '../reviews/ReportReview';
import { Card, PublishedDate, Row, SiteLogo, Tags, TagText, Title } from './CommentItem.styles';

export type CommentItemProps = {
  comment: BnbReview;
  /** How many characters of the text show at first. */
  limit?: number;
  /** As the guest wrote it, not translated. */
  showOriginal?: boolean;
  showHostReply?: boolean;
  showReport?: boolean;
  /** A review that a partner site supplied. */
  isPartner?: boolean;
};

const DATE = 'YYYY/MM/DD';

export function CommentItem({
  comment,
  limit = 80,
  showOriginal = false,
  showHostReply = false,
  showReport = false,
  isPartner = false,
}: CommentItemProps) {
  const { tServer } = useLocale();
  const { rating, user, tags = [], title, reviewCM, hostResponse, isTranslated } = comment;

  // The translation needs both the review's `isTranslated` mark and no request for the original.
  // That mark also decides for the host's reply. A missing text gives an empty string and does not
  // fall back to the other version.
  const choose = (texts: Pick<BnbReview, 'content' | 'translatedContent'> | undefined) =>
    (isTranslated && !showOriginal ? texts?.translatedContent : texts?.content) ?? '';
  const reply = choose(hostResponse ?? undefined);
  const publishedAt = dateLibrary(comment.publishedDate, DATE);
  // An invalid or missing date gives `false`, which React renders as nothing, so the score stands
  // alone in its row.
  const publishedDate = publishedAt.isValid() && <PublishedDate>{publishedAt.format(DATE)}</PublishedDate>;
  const siteLogo = isPartner ? displayReviewCM(reviewCM) : undefined;

  // A review without a user has no avatar and no report button, even when `showReport` is set. An
  // empty reply is left out although `showHostReply` asks for it.
  return (
    <Card testID="review">
      {user ? (
        <>
          <Row $gap={8}>
            <AvatarGroup user={user} isPartner={isPartner} />
            {!!showReport && <ReportReview />}
          </Row>
          <Row $gap={8}>
            <RatingScoreStatus score={rating} showRatingLevel={false} />
            {publishedDate}
          </Row>
        </>
      ) : (
        <Row $gap={12}>
          <RatingScoreStatus score={rating} />
          {publishedDate}
        </Row>
      )}
      {!isPartner && tags.length > 0 && (
        <Tags>
          {tags.map((code) => (
            <TagText key={code}>{tServer(`review.${code}`)}</TagText>
          ))}
        </Tags>
      )}
      {!!isPartner && !!title && <Title>{title}</Title>}
      <ShowMoreText text={choose(comment)} limit={limit} />
      {siteLogo !== undefined && <SiteLogo source={siteLogo} accessibilityLabel={reviewCM} testID="review-site" />}
      {!!showHostReply && reply !== '' && <HostReply replyTime={hostResponse?.publishedDate} replyContent={reply} />}
    </Card>
  );
}
