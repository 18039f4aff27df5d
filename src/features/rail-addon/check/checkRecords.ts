import { COUNTRY_LIST, COUNTRY_TW } from '@/core/utils';
import type { Member, MemberOrderDetail, THSRItinerary, THSRTicketCounts, THSRTripPayload } from '@/data/http';
import { COUPON_TYPE } from '@/data/rules/coupons';
import {
  getPassengerBreakdown,
  isTicketType,
  normalizeTicketCounts,
  THSR_UPSELLING_POLICY_TYPE,
} from '@/data/rules/rail';
import { getAddOnCounts } from '@/features/orders/blocks/getAddOnCounts';
import { UPSELLING_TYPE } from '@/features/orders/blocks/upsellingOffers';
import type { CheckFormValues, PassengerValues } from './checkFormSchema';

/** The order to which tickets are added. */
export type ParsedMemberOrder = ReturnType<typeof parseMemberOrder>;

export function parseMemberOrder(orderId: string, order: MemberOrderDetail) {
  const { bnb, room, checkInDate = '', checkOutDate = '', adultCount = 0, childCount = 0 } = order;
  return {
    bnbId: bnb.id,
    bnbName: bnb.name,
    checkInDate,
    checkOutDate,
    orderId,
    roomId: room.id,
    adultCount,
    childCount,
  };
}

export type ParsedItinerary = ReturnType<typeof parseItinerary>;

/** Fails for an itinerary without a trip. */
export function parseItinerary({ outbound, inbound }: THSRItinerary) {
  return {
    outbound,
    inbound,
    passengerBreakdown: getPassengerBreakdown({ inbound, outbound }),
    ...getAddOnCounts({ inbound, outbound }),
  };
}

/** What the choice of tickets and trains hands to the checkout. */
export interface ThsrUpsellingInfo {
  itinerary: THSRItinerary;
  token: string;
  price: number;
}

interface PreviewInput {
  coupon: string | null;
  currency: string;
  locale: string;
  memberOrder: ParsedMemberOrder;
  thsrUpsellingInfo: ThsrUpsellingInfo;
}

export type SubOrderPreviewRequest = ReturnType<typeof prepareSubOrderPreviewRequest>;

export function prepareSubOrderPreviewRequest({
  coupon,
  currency,
  locale,
  memberOrder,
  thsrUpsellingInfo,
}: PreviewInput) {
  const { itinerary, price } = thsrUpsellingInfo;
  const toLeg = (trip: THSRTripPayload | null) => (trip ? normalizeTicketCounts(trip) : null);
  return {
    currency,
    coupon,
    locale,
    orderId: memberOrder.orderId,
    bnbId: memberOrder.bnbId,
    type: UPSELLING_TYPE.THSR,
    thsr: { outbound: toLeg(itinerary.outbound), inbound: toLeg(itinerary.inbound), price },
  };
}

type FirstValuesInput = { member: Member; passengerBreakdown: THSRTicketCounts };

export function getDefaultCheckFormValues({ member, passengerBreakdown }: FirstValuesInput): CheckFormValues {
  return {
    contactInfo: {
      consumer: {
        lastName: member.lastName ?? '',
        firstName: member.firstName ?? '',
        phoneNumber: {
          countryId: member.country || 1,
          countryIsoCode: member.countryIsoCode?.toUpperCase() || COUNTRY_TW,
          phoneCountryCode: member.phoneCountryCode || '+886',
          number: member.phoneNumber ?? '',
        },
        email: member.email ?? '',
      },
      // One for each traveller, also when there are tickets for both ways.
      passengers: Object.entries(passengerBreakdown)
        .filter(([ticketType]) => isTicketType(ticketType))
        .flatMap(([ticketType, count]) =>
          Array.from({ length: count }, () => ({ ...NOBODY, ticketEligibility: { ticketType } })),
        ),
    },
    bookingInfo: {
      receipt: { hasUBN: false, ubn: '' },
      policyTerms: [
        { name: THSR_UPSELLING_POLICY_TYPE.TERMS_OF_USE_ACTIVITY, checked: false },
        { name: THSR_UPSELLING_POLICY_TYPE.AGE, checked: false },
      ],
      coupon: { type: COUPON_TYPE.NOT_USE, code: '' },
    },
  };
}

/** A passenger about whom nothing is known yet. */
export const NOBODY = { countryIsoCode: COUNTRY_TW, isTW: true, personalId: '', lastName: '', firstName: '' };

function toOrderPassenger(passenger: PassengerValues) {
  const { isTW, countryIsoCode, ticketEligibility } = passenger;
  const country = COUNTRY_LIST.find(({ code }) => code.toUpperCase() === countryIsoCode.toUpperCase());
  return {
    countryId: Number(country?.countryId),
    firstName: isTW ? passenger.firstName : null,
    lastName: isTW ? passenger.lastName : null,
    personalId: isTW ? passenger.personalId : null,
    firstNameEn: isTW ? null : passenger.firstNameEn,
    lastNameEn: isTW ? null : passenger.lastNameEn,
    passportId: isTW ? null : passenger.passportId,
    ticketType: ticketEligibility.ticketType,
  };
}

type OrderInput = { formValues: CheckFormValues; locale: string; token: string };

export function preparePostUpsellingPayload({ formValues, locale, token }: OrderInput) {
  const { consumer, passengers } = formValues.contactInfo;
  const { firstName, lastName, email, phoneNumber } = consumer;
  const mobile = `${phoneNumber.phoneCountryCode} ${phoneNumber.number}`;
  return {
    resident: { firstName, lastName, email, countryCode: phoneNumber.countryIsoCode, mobile },
    consumer: { firstName, lastName, email, mobile, countryId: phoneNumber.countryId, locale },
    passengers: passengers.map(toOrderPassenger),
    token,
    ubn: formValues.bookingInfo.receipt.ubn || null,
  };
}
