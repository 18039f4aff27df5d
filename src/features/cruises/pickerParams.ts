import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';

/**
 * What each picker of a cruise search is opened with. Without a whole search in `criteria` they lead on from port to
 * route to dates, and from there to the list; else each hands its choice to its opener and closes.
 */
export interface CruisePickerParams {
  criteria?: Partial<CruiseCriteria>;
  /** Told of every choice. The last call repeats all that the picker has changed. */
  onChange?: (changes: Partial<CruiseCriteria>) => void;
  /** Offers only the ports and routes of the ships that the criteria name. */
  isUseCruiseId?: boolean;
  initial?: boolean;
  title?: string;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PortPicker: CruisePickerParams;
    RoutePicker: CruisePickerParams;
  }
}

/** The pickers lead on to the next one as long as something is missing. */
export const isWholeSearch = ({ portId, routeId, startDate, endDate }: Partial<CruiseCriteria>): boolean =>
  !!portId && !!routeId && !!startDate && !!endDate;
