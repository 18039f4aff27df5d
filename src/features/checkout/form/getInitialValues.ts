import type { ExclusiveCoupon, Member } from '@/data/http';
import { COUPON_TYPE } from '@/data/rules/coupons';
import type { CheckCustomerInfo } from '@/data/rules/customerFields';
import { REWRITE } from '@/data/rules/orderTables';
import { getInitialOrderRoom } from '@/data/rules/roomDistribution';
import { EMPTY_PASSENGER } from '@/features/rail-tickets/blocks/passengerValues';
import { createUuid } from '@/platform/uuid';
import type { CheckRouteParams, CheckThsrInfo } from '../blocks/checkRouteParams';
import { getCheckInTimeRange } from '../checkoutFacts';
import type {
  CheckFormValues,
  ConsumerValues,
  CustomQuestionAnswer,
  LocationValues,
  THSRPassengerValues,
} from './checkFormValues';
import type { CheckProduct, CheckRoom } from './checkRecords';
import type { CheckFacts } from './getCheckFacts';

const TAIWAN = { id: 1, callingCode: '+886' };

const noConsumer: ConsumerValues = { firstName: '', lastName: '', birthDate: '', countryCode: '', gender: '' };
const noLocation: LocationValues = { time: '', hour: '', minute: '', location: '', address: '' };

const listOf = <Entry>(count: number, create: (index: number) => Entry) =>
  Array.from({ length: count }, (_, index) => create(index));

const toAnswers = (questions?: { title: string }[]): CustomQuestionAnswer[] =>
  (questions ?? []).map(({ title }) => ({ answer: '', question: title }));

/** How many passengers travel on each kind of ticket, in the order in which the form lists them. */
export function getTicketCount({ itinerary, freeChildCount = 0 }: Partial<CheckThsrInfo> = {}) {
  const { adult = 0, child = 0, senior = 0, disabled = 0 } = itinerary?.outbound ?? {};
  return { adult, child, senior, disabled, freeChild: freeChildCount };
}

export function createPassengers(thsrInfo?: CheckThsrInfo): THSRPassengerValues[] {
  return Object.entries(getTicketCount(thsrInfo)).flatMap(([ticketType, count]) =>
    listOf(count, () => ({ id: createUuid(), ticketType, ...EMPTY_PASSENGER })),
  );
}

/** Who is buying: nobody known, or a member at the time of the login. */
export interface Shopper {
  isLoggedIn: boolean;
  member: Member | null;
  isSupportContactEmail: boolean;
}

function getPurchaser({ isLoggedIn, member, isSupportContactEmail }: Shopper, isTHSRBnb: boolean) {
  const known = (isLoggedIn && member) || undefined;
  const email = isSupportContactEmail && !isTHSRBnb ? known?.contactEmail : known?.email;
  return {
    lastName: known?.lastName ?? '',
    firstName: known?.firstName ?? '',
    phoneNumber: known?.phoneNumber ?? '',
    country: known?.country || TAIWAN.id,
    callingCode: known?.phoneCountryCode || TAIWAN.callingCode,
    email: email ?? '',
  };
}

function getResidents(roomCount: number) {
  return listOf(roomCount, (index) => ({
    roomNumber: `room${index + 1}`,
    lastName: '',
    firstName: '',
    ...(index === 0 && {
      rewrite: REWRITE.FALSE,
      email: '',
      emailCheck: '',
      phoneNumber: { number: '', countryCode: TAIWAN.callingCode, countryId: TAIWAN.id },
    }),
  }));
}

function getCustomerAnswers(info: CheckCustomerInfo, peopleCount: number): Partial<CheckFormValues> {
  const { guestCustomQuestionsField, customQuestionsField, checkCustomerPoliciesField } = info;
  return {
    ...((info.showCheckCustomerGuest || info.showCheckCustomerGuestCustomQuestions) && {
      guests: listOf(peopleCount, () => ({
        ...noConsumer,
        firstNameCh: '',
        lastNameCh: '',
        passportNumber: '',
        customQuestions: toAnswers(guestCustomQuestionsField?.options),
      })),
    }),
    ...(info.showContactInformation && {
      contactInformation: {
        isSamePurchaser: false,
        firstName: '',
        lastName: '',
        email: '',
        phoneNumber: { number: '', callingCode: TAIWAN.callingCode, countryId: TAIWAN.id },
        sns: { type: '', id: '' },
      },
    }),
    ...(info.showTourGuideLanguage && { tourGuideLanguage: { languageId: '' } }),
    ...(info.showPickUpLocation && { pickUpLocation: noLocation }),
    ...(info.showDropOffLocation && { dropOffLocation: noLocation }),
    ...(info.showCustomQuestions && { customQuestions: toAnswers(customQuestionsField?.options) }),
    ...(info.showCheckCustomerPolicies && {
      checkCustomerPolicies: (checkCustomerPoliciesField?.options ?? []).map((title) => ({
        title,
        isAccepted: false,
      })),
    }),
  };
}

/** The form as the guest finds it. */
export function getInitialValues({
  facts,
  shopper,
  bnb,
  ownCoupon,
  room,
  params: { criteria, roomCount = 1, parentOrderId = '' },
  passengers,
  checkCustomerInfo,
  hasCustomerFields,
}: {
  facts: CheckFacts;
  shopper: Shopper;
  bnb: CheckProduct;
  ownCoupon: ExclusiveCoupon | undefined;
  room: CheckRoom;
  params: CheckRouteParams;
  passengers: THSRPassengerValues[];
  checkCustomerInfo: CheckCustomerInfo;
  hasCustomerFields: boolean;
}): CheckFormValues {
  const { isActivity, isHalcyra, isCheckCustomer, isTHSRBnb, isSubProduct, peopleCount } = facts;
  const { startTime = '', endTime } = bnb.checkInInfo?.checkInTime ?? {};

  return {
    ...getPurchaser(shopper, isTHSRBnb),
    ...(isActivity && !isCheckCustomer && { isActivity: true, consumers: listOf(peopleCount, () => noConsumer) }),
    ...(isHalcyra && {
      residents: getResidents(roomCount),
      checkInTime: startTime,
      checkInTimeRange: getCheckInTimeRange(startTime, endTime),
    }),
    ...(!isActivity &&
      !isHalcyra && {
        withContactInfo: false,
        contactFirstName: '',
        contactLastName: '',
        contactCountry: TAIWAN.id,
        contactCallingCode: TAIWAN.callingCode,
        contactPhoneNumber: '',
        contactEmail: '',
        checkInTime: '',
      }),
    ...(isTHSRBnb && { thsrPassengers: passengers }),
    ...(isCheckCustomer && getCustomerAnswers(checkCustomerInfo, peopleCount)),
    ...(isActivity && (!isCheckCustomer || hasCustomerFields) && { isConsumerInfoChecked: false }),
    ...(isSubProduct && { parentOrderId }),
    emailConfirm: '',
    password: '',
    withMoonSubsidy: '',
    instantMessageType: '',
    instantMessageId: '',
    specialRequest: '',
    isVaccinated: false,
    acceptVaccinatedAnnouncement: false,
    acceptMoonSubsidyAnnouncement: false,
    orderRoom: getInitialOrderRoom({
      adult: criteria.adult ?? 0,
      child: (criteria.child ?? []).map(String),
      roomCount,
      room,
    }),
    couponType: ownCoupon ? COUPON_TYPE.OV_COUPON : '',
    couponCode: ownCoupon?.code ?? '',
    withUbn: false,
    ubn: '',
    acceptTerms1: false,
    acceptTerms2: false,
    acceptTerms3: false,
    acceptDisclaimer: false,
    acceptTHSRPolicy: false,
    acceptTermsLodgingVoucher: false,
    rtxPolicyRemarks: false,
    rtxCheckInInstructions: false,
    rtxExtraHotelFees: {},
  };
}
