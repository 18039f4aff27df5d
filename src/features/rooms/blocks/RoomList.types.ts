import type { LayoutChangeEvent } from 'react-native';

import type { Bnb, BnbRoom, ExtraPeopleRules, LodgingVoucher, RatePlan } from '@/data/http';

/** What the stay page tells its rooms, and they their rate plans. */
export type RoomContext = {
  bnbId: number;
  /** Empty while no dates are chosen. */
  checkinDate: string;
  checkOutDate?: string;
  /** Called after a search in a picker that a rate plan opened. */
  onPickerSearch: () => void;
  /** The page was opened from the favourites. */
  isFromFavorite?: boolean;
  /** The page belongs to the search of the property landing page. */
  isFromProperty?: boolean;
  /** Gives the layout handler of a block; rate plans are named "{room id}-{rate-plan id}". */
  onLayout?: (key: string) => ((event: LayoutChangeEvent) => void) | undefined;
};

export type RoomListProps = RoomContext & {
  bnbType?: number;
  partnerNameHash?: string;
  bnbTimezone: string;
  lodgingVoucher?: Pick<LodgingVoucher, 'exchangeTerms'> | null;
  /** Called on each press of a book button. */
  onRatePlanSelect?: (ratePlan: { id: number; price: number }) => void;
  /** Scrolls to the house rules. */
  handleHouseRuleLinkPress: () => void;
  /** Opens the date picker when there is no room to show. */
  onDatePress?: () => void;
};

/** A plan of a stay that is sold together with rail tickets. */
export type THSRPlan = {
  bnb: Bnb;
  room: BnbRoom;
  ratePlan: RatePlan;
  /** The occupancy rules, as the quantity picker takes them. */
  thsrExtraPeople: NonNullable<ExtraPeopleRules['thsr']>;
  hasCleanFee: boolean;
  showUrgency: boolean;
  roomUnit: string;
};
