/*
 * Shows a score out of five in one row, with a word for it and the number of reviews where there
 * are any. The word comes as a text key from generateRatingLevel and is translated here.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import { generateRatingLevel } from './generateRatingLevel';
import { Count, Level, Row, Scale, Score, ScoreBox } from './RatingScoreStatus.styles';

const BEST = '/5';

export type RatingScoreStatusProps = {
  score: number | string;
  /** How many reviews; none shows no number. */
  count?: number;
  /** Says the score in a word too. */
  showRatingLevel?: boolean;
  isBigSize?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function RatingScoreStatus({
  score,
  count = 0,
  showRatingLevel = true,
  isBigSize = false,
  style,
}: RatingScoreStatusProps) {
  const { t } = useLocale();
  // Chosen from the unrounded score: 4.46 is displayed as 4.5 but still gets the key for scores
  // below 4.5.
  const level = showRatingLevel ? generateRatingLevel(score) : undefined;
  const inBrackets = `(${count})`;
  return (
    <Row style={style}>
      <ScoreBox>
        <Score $isBig={isBigSize}>{Number(score).toFixed(1)}</Score>
      </ScoreBox>
      <Scale $isBig={isBigSize}>{BEST}</Scale>
      {!!level && <Level $isBig={isBigSize}>{t(level)}</Level>}
      {count !== 0 && <Count>{inBrackets}</Count>}
    </Row>
  );
}
