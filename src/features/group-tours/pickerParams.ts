import type { TrackingObject } from '@/data/links';
import type { GroupCriteria } from '@/data/store/useGroupCriteriaStore';

/**
 * What each picker of a group-tour search is opened with. In a first search (`initial`) it writes the search and leads
 * on to the next one; else it hands the choice to its opener and closes.
 */
interface GroupPickerParams {
  initial?: boolean;
  /** The opener's copy of the search; the search itself unless given. */
  criteria?: GroupCriteria;
  onChange?: (changes: Partial<GroupCriteria>) => void;
  trackingObject?: TrackingObject;
  title?: string;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    DeparturePicker: GroupPickerParams;
    RegionPicker: GroupPickerParams;
    GroupDatePicker: GroupPickerParams;
  }
}
