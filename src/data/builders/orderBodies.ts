import { OvLocale } from '@/core/locale';
import { COUNTRY_LIST, COUNTRY_TW } from '@/core/utils';
import type { Member } from '@/data/http';
import { CANCEL_TYPES, getConversionId, PAYMENT_METHODS, REWRITE } from '@/data/rules/orderTables';
import { TICKET_TYPE_WITH_FREE_CHILD } from '@/data/rules/rail';
import { getPeopleDistribution, type OrderRoom } from './searchQueries';

type Id = number | string;
type Fields = Record<string, unknown>;

export interface PreviewInput {
  checkinDate?: string;
  checkoutDate?: string;
  roomQuantity?: number;
  room?: Parameters<typeof getPeopleDistribution>[0];
  roomId?: Id;
  ratePlanId?: Id;
  orderRoom?: OrderRoom;
  currency?: string;
  couponCode?: string | null;
  rtxSessionId?: string | null;
  residentCountryCode?: string;
  isActivity?: boolean;
  /** A stay sold together with rail tickets; `thsr` is its itinerary. */
  isTHSRHoliday?: boolean;
  thsr?: object;
  packageId?: Id;
  combinationOptionId?: string;
  singleCount?: number;
  ticketCount?: unknown;
  member?: Pick<Member, 'email' | 'country'> | null;
  email?: string;
  country?: number | string;
  /** "true", "false", or empty while the guest has not chosen. */
  withMoonSubsidy?: string;
  campaign?: string | null;
  isVaccinated?: boolean | string;
  acceptVaccinatedAnnouncement?: boolean | string;
  acceptMoonSubsidyAnnouncement?: boolean | string;
}

export interface PartnerResident {
  rewrite?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneNumber?: { countryCode?: string; number?: string };
}

export interface RailPassenger {
  countryIsoCode: string;
  birthDate?: string;
  gender?: string;
  ticketType?: string;
  [field: string]: unknown;
}

export interface LocationValue {
  time?: string;
  hour?: string;
  minute?: string;
  location?: string;
  address?: string;
}

export interface OrderInput {
  token?: string | null;
  member?: Pick<Member, 'email' | 'country'> | null;
  residentCountryCode?: string;
  isActivity?: boolean;
  isTHSRHoliday?: boolean;
  isCheckCustomer?: boolean;
  /** An order of the partner programme, which asks for one guest a room. */
  isHalcyra?: boolean;
  isSupportContactEmail?: boolean;
  email?: string;
  country?: number | string;
  firstName?: string;
  lastName?: string;
  password?: string;
  callingCode?: string;
  phoneNumber?: string;
  withContactInfo?: boolean;
  contactFirstName?: string;
  contactLastName?: string;
  contactEmail?: string;
  contactCallingCode?: string;
  contactPhoneNumber?: string;
  instantMessageType?: string | number | null;
  instantMessageId?: string;
  specialRequest?: string;
  campaignTagCode?: string | null;
  isApplySubsidy?: string;
  ubn?: string;
  checkInTime?: string | null;
  consumers?: unknown[];
  residents?: PartnerResident[];
  thsrPassengers?: RailPassenger[];
  guests?: Fields[];
  tourGuideLanguage?: unknown;
  customQuestions?: unknown;
  contactInformation?: { phoneNumber?: { callingCode?: string; number?: string }; [field: string]: unknown };
  pickUpLocation?: LocationValue;
  dropOffLocation?: LocationValue;
}

export interface SubOrderInput extends OrderInput {
  parentOrderId?: Id;
  bnbId?: Id;
}

/** A text without digits has no number; it goes out as null. */
function toInteger(text: unknown): number | null {
  const number = Number.parseInt(String(text), 10);
  return Number.isNaN(number) ? null : number;
}

const toPhoneText = (callingCode = '', number = '') => `${callingCode} ${number}`;

/** A member books under their own address, whatever the form says. */
function getConsumer({ member, email, country }: Pick<PreviewInput, 'member' | 'email' | 'country'>) {
  return member
    ? { consumerEmail: member.email, consumerCountryId: member.country }
    : { consumerEmail: email, consumerCountryId: country };
}

export function generateMoonSubsidyEvents(input: PreviewInput) {
  return {
    '2022GovSubsidy': {
      campaign: input.campaign,
      isVaccinated: input.isVaccinated,
      isAgreeVaccinatedTerms: input.acceptVaccinatedAnnouncement,
      isAgreeIdentityTerms: input.acceptMoonSubsidyAnnouncement,
    },
  };
}

const getEvents = (input: PreviewInput) => (input.withMoonSubsidy === 'true' ? generateMoonSubsidyEvents(input) : null);

export async function generateOrderPreviewBody(input: PreviewInput) {
  const affiliateConversionId = await getConversionId();
  const { checkinDate, checkoutDate, isActivity, isTHSRHoliday, rtxSessionId } = input;
  return {
    ...(isActivity ? { activityStartDate: checkinDate } : { checkInDate: checkinDate, checkOutDate: checkoutDate }),
    emailConfirm: '',
    roomCount: input.roomQuantity,
    // A bundle's guests were given when its trains were checked.
    people: isTHSRHoliday ? null : getPeopleDistribution(input.room, input.ratePlanId, input.orderRoom),
    currency: input.currency,
    roomId: input.roomId,
    ratePlanId: input.ratePlanId,
    ...getConsumer(input),
    coupon: input.couponCode || '',
    locale: OvLocale.getLocale(),
    residentCountryCode: input.residentCountryCode,
    events: getEvents(input),
    isActivity,
    isTHSRHoliday,
    ...(isTHSRHoliday && { thsr: input.thsr }),
    ...(affiliateConversionId && { affiliateConversionId }),
    ...(rtxSessionId && { rtxSessionId }),
  };
}

export async function generatePackageModeOrderPreviewBody(input: PreviewInput) {
  const affiliateConversionId = await getConversionId();
  return {
    roomCount: input.roomQuantity,
    activityStartDate: input.checkinDate,
    currency: input.currency,
    ...getConsumer(input),
    coupon: input.couponCode || '',
    locale: OvLocale.getLocale(),
    residentCountryCode: input.residentCountryCode,
    events: null,
    isActivity: input.isActivity,
    packageId: input.packageId,
    combinationOptionId: input.combinationOptionId,
    singleCount: input.singleCount,
    ticketCount: input.ticketCount,
    ...(affiliateConversionId && { affiliateConversionId }),
    ...(input.rtxSessionId && { rtxSessionId: input.rtxSessionId }),
  };
}

async function getSubOrderHead(input: PreviewInput) {
  return {
    currency: input.currency,
    coupon: input.couponCode || '',
    locale: OvLocale.getLocale(),
    orderId: null,
    bnbId: null,
    type: null,
    thsr: null,
    affiliateConversionId: await getConversionId(),
  };
}

function getSubOrderConsumer(input: PreviewInput) {
  const { consumerEmail, consumerCountryId } = getConsumer(input);
  return { consumerEmail: consumerEmail || null, consumerCountryId };
}

export async function generateSubOrderPreviewBody(input: PreviewInput) {
  return {
    ...(await getSubOrderHead(input)),
    room: {
      roomCount: input.roomQuantity,
      people: getPeopleDistribution(input.room, input.ratePlanId, input.orderRoom),
      roomId: input.roomId,
      ratePlanId: input.ratePlanId,
      activityStartDate: input.checkinDate,
      ...getSubOrderConsumer(input),
      events: getEvents(input),
      residentCountryCode: input.residentCountryCode,
    },
  };
}

export async function generatePackageModeSubOrderPreviewBody(input: PreviewInput) {
  return {
    ...(await getSubOrderHead(input)),
    package: {
      id: input.packageId,
      combinationOptionId: input.combinationOptionId,
      singleCount: input.singleCount,
      ticketCount: input.ticketCount,
      roomCount: 1,
      activityStartDate: input.checkinDate,
      ...getSubOrderConsumer(input),
    },
  };
}

function getBooker(input: OrderInput) {
  return {
    firstName: input.firstName,
    lastName: input.lastName,
    email: input.member?.email || input.email,
    mobile: toPhoneText(input.callingCode, input.phoneNumber),
    countryId: toInteger(input.country),
    locale: OvLocale.getLocale(),
  };
}

export function generateOrderBody(input: OrderInput) {
  const { isActivity, isHalcyra, isCheckCustomer } = input;
  const hasContactEmail = input.isSupportContactEmail && !input.isTHSRHoliday;
  return {
    token: input.token,
    consumer: {
      ...getBooker(input),
      contactEmail: hasContactEmail ? input.email : '',
      ...(input.password && { password: input.password }),
    },
    resident: generateResident(isActivity, isHalcyra, input),
    ...(isHalcyra && { residents: generateHalcyraResidents(input) }),
    specialRequests: input.specialRequest,
    campaignTagCode: input.campaignTagCode,
    isAppliedCampaign: input.isApplySubsidy === 'true',
    ubn: input.ubn,
    isActivity,
    checkInTime: isActivity ? null : input.checkInTime,
    ...(!isCheckCustomer && { consumers: isActivity ? input.consumers : null }),
    ...generateTHSRFields(input),
    ...(isCheckCustomer && { checkCustomer: generateCheckCustomerFields(input) }),
  };
}

export function generateSubOrderBody(input: SubOrderInput) {
  return {
    token: input.token,
    consumer: {
      ...getBooker(input),
      contactEmail: input.isSupportContactEmail ? input.email : '',
      password: input.password || '',
    },
    specialRequests: input.specialRequest,
    campaignTagCode: input.campaignTagCode || '',
    ubn: input.ubn,
    consumers: input.consumers,
    parentOrderId: input.parentOrderId,
    bnbId: input.bnbId,
    resident: {
      instantMessageType: input.instantMessageType ?? '',
      instantMessageId: input.instantMessageId ?? '',
    },
    ...(input.isCheckCustomer && { checkCustomer: generateCheckCustomerFields(input) }),
  };
}

/** The person whom the property can reach. */
export function generateResident(isActivity: boolean | undefined, isHalcyra: boolean | undefined, input: OrderInput) {
  const { instantMessageType, instantMessageId, residentCountryCode: countryCode } = input;
  if (isActivity) return { instantMessageType, instantMessageId };
  return { ...getContact(isHalcyra, input), instantMessageType, instantMessageId, countryCode };
}

function getContact(isHalcyra: boolean | undefined, input: OrderInput) {
  if (isHalcyra) {
    const { firstName, lastName, email, callingCode, number } = getFirstResident(input);
    return { firstName, lastName, email, mobile: callingCode && number ? toPhoneText(callingCode, number) : '' };
  }
  if (input.withContactInfo) {
    return {
      firstName: input.contactFirstName,
      lastName: input.contactLastName,
      email: input.contactEmail,
      mobile: toPhoneText(input.contactCallingCode, input.contactPhoneNumber),
    };
  }
  const { firstName, lastName, email, callingCode, phoneNumber } = input;
  return { firstName, lastName, email, mobile: toPhoneText(callingCode, phoneNumber) };
}

/** The first room's guest is the booker unless somebody else was filled in. */
function getFirstResident(input: OrderInput) {
  const resident = input.residents?.[0];
  if (resident?.rewrite !== REWRITE.TRUE) {
    const { firstName, lastName, email, callingCode, phoneNumber: number } = input;
    return { firstName, lastName, email, callingCode, number };
  }
  const { firstName, lastName, email, phoneNumber } = resident;
  return { firstName, lastName, email, callingCode: phoneNumber?.countryCode, number: phoneNumber?.number };
}

/** One guest a room, the first with all that is needed to reach them. */
export function generateHalcyraResidents(input: OrderInput) {
  return (input.residents ?? []).map((resident, room) => {
    if (room > 0) return { firstName: resident.firstName ?? '', lastName: resident.lastName ?? '' };
    const { firstName, lastName, email, callingCode, number } = getFirstResident(input);
    return {
      firstName,
      lastName,
      email,
      mobile: toPhoneText(callingCode, number).trim(),
      countryCode: input.residentCountryCode ?? '',
    };
  });
}

const NO_PASSPORT = { firstNameEn: '', lastNameEn: '', passportId: '' };
const NO_NATIONAL_ID = { firstName: '', lastName: '', personalId: '' };

export function generateTHSRFields({ isTHSRHoliday, thsrPassengers = [] }: OrderInput) {
  if (!isTHSRHoliday) return undefined;
  const countryIds = new Map(COUNTRY_LIST.map(({ code, countryId }) => [code.toUpperCase(), countryId]));
  return {
    isTHSRHoliday: true,
    passengers: thsrPassengers.map(({ countryIsoCode, birthDate, gender, ticketType, ...passenger }) => ({
      ...passenger,
      // The form hides the other nationality's fields, which may still hold a saved traveller who was typed over.
      ...(countryIsoCode === COUNTRY_TW ? NO_PASSPORT : NO_NATIONAL_ID),
      countryId: toInteger(countryIds.get(countryIsoCode)),
      birthday: birthDate,
      gender: toInteger(gender),
      ticketType: ticketType === TICKET_TYPE_WITH_FREE_CHILD.FREE_CHILD ? null : ticketType,
    })),
  };
}

/** The answers to what a product itself asks of its guests. */
export function generateCheckCustomerFields(input: OrderInput) {
  if (!input.isCheckCustomer) return undefined;
  return {
    guests: (input.guests ?? []).map(({ gender = '', ...guest }) => ({
      ...guest,
      // Where nobody asked, an empty answer would count as 0, which is "female".
      ...(gender !== '' && gender !== null && { gender: Number(gender) }),
    })),
    order: getOrderAnswers(input),
  };
}

function getOrderAnswers(input: OrderInput) {
  const { tourGuideLanguage, customQuestions, contactInformation, pickUpLocation, dropOffLocation } = input;
  if (!(tourGuideLanguage || customQuestions || contactInformation || pickUpLocation || dropOffLocation)) return {};
  return {
    tourGuideLanguage,
    customQuestions,
    contactInformation: contactInformation
      ? {
          ...contactInformation,
          phoneNumber: toPhoneText(contactInformation.phoneNumber?.callingCode, contactInformation.phoneNumber?.number),
        }
      : {},
    pickUpLocation: getLocationAnswer(pickUpLocation),
    dropOffLocation: getLocationAnswer(dropOffLocation),
  };
}

function getLocationAnswer(value?: LocationValue) {
  if (!value) return {};
  return {
    time: value.time || [value.hour, value.minute].filter(Boolean).join(':'),
    location: value.location || value.address,
  };
}

export interface CouponInput extends Pick<PreviewInput, 'checkinDate' | 'currency' | 'roomId'> {
  member?: PreviewInput['member'];
  email?: string;
  country?: number | string;
  showAmount?: number;
  priceCurrency?: string;
  lowestPrice?: unknown;
}

export function generateCouponBody(order: CouponInput, isPackageMode?: boolean, bnbId?: Id) {
  const { consumerEmail, consumerCountryId } = getConsumer(order);
  return {
    checkInDate: order.checkinDate,
    currency: order.currency,
    ...(isPackageMode ? { bnbId } : { roomId: order.roomId }),
    consumerCountryId,
    consumerEmail,
    showAmount: order.showAmount,
    priceCurrency: order.priceCurrency,
    // Only a record or a text; a plain number is not what the server expects here.
    ...(typeof order.lowestPrice !== 'number' &&
      Object.keys(order.lowestPrice ?? {}).length > 0 && { lowestPrice: order.lowestPrice }),
  };
}

export interface CancelInput {
  previewId: string;
  paymentMethod?: string;
  refundRate?: number;
  cancelStatus: number;
  cancelReason?: string;
  bankId?: string;
  bankName?: string;
  accountId?: string;
  accountName?: string;
}

export function generateCancelBody(input: CancelInput) {
  const { previewId, paymentMethod, cancelStatus, refundRate = 0 } = input;
  const needsAccount = refundRate > 0 && paymentMethod === PAYMENT_METHODS.VATM;
  return {
    previewId,
    paymentMethod,
    cancelStatus,
    ...(cancelStatus === CANCEL_TYPES.OTHERS && { cancelReason: input.cancelReason }),
    ...(needsAccount && {
      paymentInfo: {
        bankId: toInteger(input.bankId),
        bankName: input.bankName,
        account: input.accountId,
        name: input.accountName,
      },
    }),
  };
}
