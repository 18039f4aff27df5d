import { toCountryCode } from '@/core/utils';
import type { Member } from '@/data/http';
import { REWRITE } from '@/data/rules/orderTables';
import { getRemainingPeople, getRoomStaffing } from '@/data/rules/roomDistribution';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import { getBnbMoonCampaignTag, getOrderPreviewPayloadTHSR } from '../checkoutFacts';
import type { CheckFormValues } from './checkFormValues';
import type { CheckProduct, CheckRoom } from './checkRecords';
import type { OrderPreviewInput } from './checkSteps';
import type { CheckFacts } from './getCheckFacts';

/** The answers that a price depends on. */
export const pickPricedValues = (values: CheckFormValues) => ({
  orderRoom: values.orderRoom,
  residents: values.residents,
  email: values.email,
  country: values.country,
  couponCode: values.couponCode,
  callingCode: values.callingCode,
  withMoonSubsidy: values.withMoonSubsidy,
  isVaccinated: values.isVaccinated,
  acceptVaccinatedAnnouncement: values.acceptVaccinatedAnnouncement,
  acceptMoonSubsidyAnnouncement: values.acceptMoonSubsidyAnnouncement,
  withContactInfo: values.withContactInfo,
  contactCallingCode: values.contactCallingCode,
});

type PricedValues = ReturnType<typeof pickPricedValues>;

/** The country that the order's guest is called in. */
export function getResidentCountryCode(
  values: Pick<CheckFormValues, 'withContactInfo' | 'contactCallingCode' | 'callingCode' | 'residents'>,
  isHalcyra: boolean,
): string {
  if (values.withContactInfo) return toCountryCode(values.contactCallingCode);
  const resident = isHalcyra ? values.residents?.[0] : undefined;
  const isSomebodyElse = resident?.rewrite === REWRITE.TRUE;
  return toCountryCode(isSomebodyElse ? resident.phoneNumber?.countryCode : values.callingCode);
}

/** What a preview is asked with, from the form as it stands. */
export function getPreviewInput({
  values: { residents, ...values },
  facts: { isActivity, isHalcyra, isPackageMode, isTHSRBnb },
  bnb,
  room,
  params,
  member,
  currency,
}: {
  values: PricedValues;
  facts: CheckFacts;
  bnb: CheckProduct;
  room: CheckRoom;
  params: CheckRouteParams;
  member: Member | null;
  currency: string;
}): OrderPreviewInput {
  const { criteria, roomCount = 1, thsrInfo } = params;
  const adult = criteria.adult ?? 0;
  const child = (criteria.child ?? []).map(String);
  const remaining = getRemainingPeople(adult, child, values.orderRoom);
  // Every room starts with an adult, and one too many must not stand in for a child.
  const areAllPlaced = remaining.adult === 0 && remaining.child.length === 0;

  return {
    ...values,
    checkinDate: criteria.checkinDate,
    checkoutDate: criteria.checkoutDate,
    room,
    roomId: params.roomId,
    ratePlanId: params.ratePlanId,
    roomQuantity: roomCount,
    currency,
    member,
    orderRoom: areAllPlaced ? values.orderRoom : getRoomStaffing(adult, child, roomCount),
    campaign: getBnbMoonCampaignTag(bnb.canApply2022GovSubsidy800Bnb, bnb.canApply2022GovSubsidy1300Bnb),
    ...(isPackageMode && {
      packageId: params.packageId,
      combinationOptionId: params.combinationOptionId,
      singleCount: params.singleCount ?? undefined,
      singleCountUnit: params.singleCountUnit,
      ticketCount: params.ticketCount,
    }),
    rtxSessionId: params.rtxSessionId,
    residentCountryCode: getResidentCountryCode({ residents, ...values }, isHalcyra),
    isActivity,
    isTHSRHoliday: isTHSRBnb,
    ...(thsrInfo && { thsr: getOrderPreviewPayloadTHSR(thsrInfo) }),
  };
}
