import type { MessageKey } from '@/core/locale';
import { formatTimeToHHmm } from '@/core/time';
import type { OrderPreview, THSRLeg, THSRTripPayload } from '@/data/http';
import { TRAIN_CLASS } from '@/data/rules/rail';
import type { CheckThsrInfo } from './blocks/checkRouteParams';

/** How the purchaser can be reached besides the phone; each label stands at its option's place. */
export const contactOptions = ['12', '13', '14'];
export const contactLabels = ['Line', 'WeChat', 'WhatsApp'];

const REQUEST_LANGUAGES: Record<string, MessageKey> = {
  Japan: 'check.wording.special_request_en_jp',
  Thailand: 'check.wording.special_request_en_th',
  Korea: 'check.wording.special_request_en_kr',
  Malaysia: 'check.wording.special_request_en',
  Singapore: 'check.wording.special_request_en',
};

/** The text, for `t`, that says which languages a property reads. `countryName` is English. */
export function getSpecialRequestTitle(countryName: string | undefined, isEnglishOnly = false): MessageKey {
  if (isEnglishOnly) return 'check.wording.special_request_en_only';
  return REQUEST_LANGUAGES[countryName ?? ''] ?? 'check.wording.special_request_en_ch';
}

/** "15:00 ~ 22:00", where a property says both. */
export function getCheckInTimeRange(startTime?: string, endTime?: string) {
  const [start, end] = [startTime, endTime].map(formatTimeToHHmm);
  return start && end ? `${start} ~ ${end}` : undefined;
}

/** The campaign under which a stay gives the travel subsidy. */
export function getBnbMoonCampaignTag(canApply800?: boolean, canApply1300?: boolean) {
  if (canApply800) return 'moon800';
  return canApply1300 ? 'moon1300' : null;
}

/** Whether an order for such a stay can have the subsidy, by its dates and its currency. */
export const isSubsidyUsable = (orderPreview: Partial<OrderPreview>, currency: string): boolean =>
  (orderPreview.is2022GovSubsidyDateApplicable ?? true) && currency === 'TWD';

function getLeg(trip: Partial<THSRTripPayload> | null | undefined): THSRLeg {
  return {
    departureDate: trip?.departureDate || '',
    departureTime: trip?.departureTime || '',
    departureStation: trip?.departureStation || 0,
    destinationStation: trip?.destinationStation || 0,
    arrivalTime: trip?.arrivalTime || '',
    trainNo: trip?.trainNo || '',
    trainClass: trip?.trainClass || TRAIN_CLASS.standard,
    tickets: {
      adult: trip?.adult || 0,
      child: trip?.child || 0,
      senior: trip?.senior || 0,
      disabled: trip?.disabled || 0,
    },
  };
}

/** The rail part of a bundle as previews want it. */
export const getOrderPreviewPayloadTHSR = ({ itinerary, price, token }: Partial<CheckThsrInfo>) => ({
  outbound: getLeg(itinerary?.outbound),
  inbound: getLeg(itinerary?.inbound),
  price: price || 0,
  token: token || '',
});

/** The rail part of a bundle as the order summary reads it. */
export const getOrderDetailThsrInfo = (thsrInfo: Partial<CheckThsrInfo> = {}) => ({
  ...getOrderPreviewPayloadTHSR(thsrInfo),
  freeChildCount: thsrInfo.freeChildCount || 0,
});
