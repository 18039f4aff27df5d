import { useLocale } from '@/core/locale';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { useDeed, useScreen } from '@/navigation';
import { RadioSelector } from '@/ui/form/RadioSelector';
import { SORTING_KEY_MAP, SORTING_OPTIONS, type Sorting } from '../filters/sorting';
import { Screen } from './DatePicker.styles';

/** Choosing a sort applies it at once. */
export function BnbSorting() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const criteria = useAppSelector((state) => state.search.criteria);
  const matchType = useAppSelector((state) => state.search.bnbList.matchType);
  // Only a landmark or a station is a point that a distance can be measured from.
  const hasDistance = matchType === 'spot' || matchType === 'subway';

  const [sort] = useDeed((sortBy: Sorting) => {
    dispatch(setCriteriaByTemp({ ...criteria, sortBy }));
    screen.close();
  });

  return (
    <Screen>
      <RadioSelector
        options={SORTING_OPTIONS.filter(({ value }) => hasDistance || value !== SORTING_KEY_MAP.distance).map(
          ({ label, value }) => ({ label: t(label), value }),
        )}
        defaultValue={criteria.sortBy as Sorting}
        onChange={sort}
      />
    </Screen>
  );
}
