import { useLocale } from '@/core/locale';
import { Count, Line } from '../blocks/resultLine.styles';

type ResultTextProps = { totalBnbs: number; totalRooms: number };

/** How many stays and rooms a search has found. */
export function ResultText({ totalBnbs, totalRooms }: ResultTextProps) {
  const { t } = useLocale();
  const [before, between, after] = t('list.search_result.wording').split(/TOTALBNBS|TOTALROOMS/);
  return (
    <Line testID="result-text">
      {before}
      <Count>{totalBnbs}</Count>
      {between}
      <Count>{totalRooms}</Count>
      {after}
    </Line>
  );
}
