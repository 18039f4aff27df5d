/*
 * Gathers the numbers of a stay from the search and the rate plan, and leaves their wording to
 * planWording.
 */
import { useLocale } from '@/core/locale';
import type { RatePlan } from '@/data/http';
import type { SearchCriteria } from '@/data/store/search';
import { UnitText } from '../blocks/PlanPriceInfo.styles';
import { getPeopleRoomNightText } from './planWording';

type UnitLabelProps = {
  criteria: Pick<SearchCriteria, 'adult' | 'child' | 'roomQuantity'>;
  showPeopleUnit: boolean;
  ratePlan: Pick<RatePlan, 'meta'>;
  roomUnit: string;
};

/** For how many guests, rooms and nights the price is. */
export function UnitLabel({ criteria, showPeopleUnit, ratePlan, roomUnit }: UnitLabelProps) {
  const { t } = useLocale();
  // Children are a list with one entry each: 2 adults and a list of 1 make 3 people. A plan
  // without a night count is worded as 1 night.
  const size = {
    people: criteria.adult + criteria.child.length,
    rooms: criteria.roomQuantity,
    nights: ratePlan.meta.nights ?? 1,
    roomUnit,
    showPeople: showPeopleUnit,
  };
  return <UnitText>{getPeopleRoomNightText(size, t)}</UnitText>;
}
