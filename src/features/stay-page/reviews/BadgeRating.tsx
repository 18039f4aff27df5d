import { useLocale } from '@/core/locale';
import { type BadgeSize, Count, Level, Row, Scale, Score, ScoreBox, Wrapper } from './BadgeRating.styles';
import { getFormatRating, getRatingComment } from './ratingLevels';

export type BadgeRatingProps = {
  score: number;
  /** How many reviews; none shows no number. */
  count?: number;
  size?: BadgeSize;
  maxScore?: number;
  minScore?: number;
  /** Says the score in a word too. */
  showComment?: boolean;
};

export function BadgeRating({
  score,
  count = 0,
  size = 'medium',
  maxScore = 5,
  minScore = 1,
  showComment = false,
}: BadgeRatingProps) {
  const { t } = useLocale();
  const shownScore = getFormatRating(score, maxScore, minScore);
  const level = getRatingComment(shownScore);
  return (
    <Wrapper>
      <Row>
        <ScoreBox>
          <Score $size={size}>{shownScore}</Score>
        </ScoreBox>
        <Scale $size={size}>{`/${maxScore}`}</Scale>
        {!!showComment && !!level && (
          <Level $size={size} numberOfLines={1}>
            {t(level)}
          </Level>
        )}
      </Row>
      {count !== 0 && <Count $size={size}>{` (${count})`}</Count>}
    </Wrapper>
  );
}
