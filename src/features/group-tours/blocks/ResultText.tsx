import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import { Count, Line } from '@/features/stay-list/blocks/resultLine.styles';

type ResultTextProps = {
  /** None while it is not known. */
  totalActivities?: number;
  bnbTypeId?: number;
};

/** How many tours or cruises a search has found. */
export function ResultText({ totalActivities, bnbTypeId }: ResultTextProps) {
  const { t } = useLocale();
  const { isCruise } = getBnbTypeFlags(bnbTypeId);
  const [before, after] = t(isCruise ? 'cruise_list_total_result_numbers' : 'total_git_result_numbers').split(
    '%{count}',
  );
  return (
    <Line testID="result-text">
      {before}
      <Count>{totalActivities}</Count>
      {after}
    </Line>
  );
}
