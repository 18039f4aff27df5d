import type { RailPassenger } from '@/data/builders/orderBodies';
import type { CouponType } from '@/data/rules/coupons';
import type { OrderRoomEntry } from '@/data/rules/roomDistribution';

// Which of these a checkout has depends on the product; `getInitialValues` says when. Answers that were never given are
// empty texts.

export type ConsumerValues = {
  firstName: string;
  lastName: string;
  birthDate: string;
  countryCode: string;
  gender: string;
};

/** The guest who answers for one room. Only the first room's has more than a name. */
export interface ResidentValues {
  /** "room1" for the first room. */
  roomNumber: string;
  lastName: string;
  firstName: string;
  /** `REWRITE`: whether this is somebody else than the purchaser. */
  rewrite?: string;
  email?: string;
  emailCheck?: string;
  /** `countryCode` is the calling code with "+". */
  phoneNumber?: { number: string; countryCode: string; countryId: number | string };
}

export interface THSRPassengerValues extends RailPassenger {
  id: string;
  /** `TICKET_TYPE_WITH_FREE_CHILD` */
  ticketType: string;
  firstName: string;
  lastName: string;
  personalId: string;
  firstNameEn: string;
  lastNameEn: string;
  passportId: string;
  birthDate: string;
  gender: string;
  countryIsoCode: string;
}

export interface CustomQuestionAnswer {
  question: string;
  /** Several choices are joined by ",". */
  answer: string;
}

export type GuestValues = ConsumerValues & {
  firstNameCh: string;
  lastNameCh: string;
  passportNumber: string;
  customQuestions: CustomQuestionAnswer[];
};

export type ContactInformationValues = {
  isSamePurchaser: boolean;
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: { number: string; callingCode: string; countryId: number | string };
  /** `type` is "1", "2" or "3". */
  sns: { type: string; id: string };
};

export interface LocationValues {
  time: string;
  hour: string;
  minute: string;
  location: string;
  address: string;
}

export interface CheckFormValues {
  // the purchaser
  lastName: string;
  firstName: string;
  country: number | string;
  callingCode: string;
  phoneNumber: string;
  email: string;
  /** Visitors only. */
  emailConfirm: string;
  /** Visitors only. */
  password: string;
  /** "12", "13" or "14" */
  instantMessageType: string;
  instantMessageId: string;

  // the travel subsidy
  /** "true", "false", or empty while the guest has not chosen. */
  withMoonSubsidy: string;
  isVaccinated: boolean;
  acceptVaccinatedAnnouncement: boolean;
  acceptMoonSubsidyAnnouncement: boolean;

  // whom the property can reach, when that is not the purchaser
  withContactInfo?: boolean;
  contactFirstName?: string;
  contactLastName?: string;
  contactCountry?: number | string;
  contactCallingCode?: string;
  contactPhoneNumber?: string;
  contactEmail?: string;

  // the travellers, by kind of product
  isActivity?: boolean;
  consumers?: ConsumerValues[];
  residents?: ResidentValues[];
  thsrPassengers?: THSRPassengerValues[];
  guests?: GuestValues[];
  isConsumerInfoChecked?: boolean;

  // what the product's supplier asks
  contactInformation?: ContactInformationValues;
  tourGuideLanguage?: { languageId: number | string };
  pickUpLocation?: LocationValues;
  dropOffLocation?: LocationValues;
  customQuestions?: CustomQuestionAnswer[];
  checkCustomerPolicies?: { title: string; isAccepted: boolean }[];

  /** The order that an add-on is booked onto. */
  parentOrderId?: string;

  // the second step
  checkInTime?: string;
  checkInTimeRange?: string;
  orderRoom: OrderRoomEntry[];
  specialRequest: string;
  couponType: CouponType | '';
  couponCode: string;
  withUbn: boolean;
  ubn: string;
  acceptTerms1: boolean;
  acceptTerms2: boolean;
  acceptTerms3: boolean;
  acceptDisclaimer: boolean;
  acceptTHSRPolicy: boolean;
  acceptTermsLodgingVoucher: boolean;
  rtxPolicyRemarks: boolean;
  rtxCheckInInstructions: boolean;
  /** By the fee's name. */
  rtxExtraHotelFees: Record<string, boolean>;
}
