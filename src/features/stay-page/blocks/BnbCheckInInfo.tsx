/*
 * Spreads a stay's check-in details and house rules over two sections: arrival information, then
 * times and rules. Missing details become empty objects, so both sections are still rendered and
 * receive undefined for what is absent. These defaults apply to undefined only, so callers must
 * leave a value out and not pass null.
 */
import type { LayoutChangeEvent } from 'react-native';

import type { CheckInInfo, HouseRule, Place } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getIsSelfCheckIn } from '@/data/rules/selfCheckIn';
import { BlockSpace } from '@/ui/widgets/detailPage';
import { CheckinInformation } from '../sections/CheckinInformation';
import { TimeAndRules } from '../sections/TimeAndRules';

export type BnbCheckInInfoProps = {
  checkInInfo?: CheckInInfo;
  houseRule?: HouseRule;
  /** Of the fines. */
  currency: string;
  /** A receipt kind, as `getReceiptType` gives it. */
  receipt: string;
  country: Pick<Place, 'id'>;
  /**
   * Left out, it counts as children not being allowed.
   */
  isAllowChild?: boolean;
  partnerNameHash?: string;
  /** Tells where the house rules lie in this block. */
  handleHouseRuleOnLayout?: (event: LayoutChangeEvent) => void;
};

/** How a stay receives its guests, and what it asks of them. */
export function BnbCheckInInfo({
  checkInInfo = {},
  houseRule = {},
  currency,
  receipt,
  country,
  isAllowChild = false,
  partnerNameHash,
  handleHouseRuleOnLayout,
}: BnbCheckInInfoProps) {
  // Used twice: the arrival section receives it as a prop, and it rules out self check-in below,
  // whatever `checkInInfo.type` says.
  const isHalcyra = partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  return (
    <>
      <CheckinInformation information={checkInInfo} isHalcyra={isHalcyra} />
      <BlockSpace />
      <TimeAndRules
        checkinTime={checkInInfo.checkInTime}
        checkoutTime={checkInInfo.checkOutTime}
        deskServiceTime={houseRule.deskService}
        receipt={receipt}
        rule={houseRule.policy}
        childRule={{ isAllowChild, ageProhibited: houseRule.ageProhibited }}
        violationFee={houseRule.violationFee}
        bnbCurrency={currency}
        bnbCountry={country}
        isSelfCheckin={!isHalcyra && getIsSelfCheckIn(checkInInfo.type)}
        onLayout={handleHouseRuleOnLayout}
      />
    </>
  );
}
