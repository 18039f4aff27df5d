import { countNights, formatTimeToHHmm } from '@/core/time';
import type { CombinationOption, OrderPaymentDetail, OrderPreview } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getTHSRPeopleCount } from '@/data/rules/rail';
import type { PricedAmount } from '@/features/pricing/blocks/amountParts';
import type { OrderDetailParams } from './blocks/orderDetailParams';
import type { OrderInfoProps } from './OrderInfo';

/** An order as its summary shows it, whether it is still being made or waits for its payment. */
export interface OrderSummary {
  bnb: OrderInfoProps['bnb'] & { partnerNameHash?: string; houseRule?: { policy?: string } };
  room: OrderInfoProps['room'];
  order: Omit<OrderInfoProps['order'], 'bnb'> & { bnb?: { bnbType?: number; timezone?: string } } & Pick<
      OrderPaymentDetail,
      'nights' | 'refundPolicyRules' | 'nonrefundableDateRanges' | 'timezone' | 'houseRule'
    > & {
      room: { extraPeople?: NonNullable<OrderDetailParams['room']>['extraPeople'] };
    };
  /** Missing while the first price is on its way. */
  amount?: PricedAmount;
  ratePlan?: OrderInfoProps['ratePlan'];
  packageInfo?: { id: number; name: string };
  combinationOption?: CombinationOption;
  isPackageMode: boolean;
  thsrOriginPrice?: number;
  thsrFinalPrice?: number;
}

export function summarizeMadeOrder(detail: OrderPaymentDetail): OrderSummary {
  const { bnb, amount } = detail;
  const checkInHour = formatTimeToHHmm(detail.checkInHour);
  const endTime = formatTimeToHHmm(bnb.checkInInfo?.checkInTime?.endTime);
  const hasRange = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra && checkInHour && endTime;
  return {
    bnb: { ...bnb, bnbTypeId: bnb.bnbType },
    room: detail.room,
    order: {
      ...detail,
      checkInHour,
      checkOutHour: formatTimeToHHmm(detail.checkOutHour),
      timezone: bnb.timezone,
      ...(hasRange && { checkInHourRange: `${checkInHour} - ${endTime}` }),
    },
    amount,
    ratePlan: amount.ratePlan,
    packageInfo: detail.package,
    combinationOption: { ...detail.combinationOption, ...amount.combinationOption },
    isPackageMode: bnb.isPackageMode === true,
  };
}

function countPeople({ thsrCriteria, criteria }: OrderDetailParams) {
  if (thsrCriteria?.thsrGuests) return getTHSRPeopleCount(thsrCriteria.thsrGuests);
  return { adultCount: criteria?.adult ?? 0, childCount: criteria?.child?.length ?? 0 };
}

export function summarizePlannedOrder(params: OrderDetailParams): OrderSummary {
  const { thsrCriteria, criteria, order = {}, bnb = {}, room = {}, ratePlan, isActivity } = params;
  const orderPreview: Partial<OrderPreview> = params.orderPreview ?? {};
  const { amount, coupon } = orderPreview;
  const { adultCount, childCount } = countPeople(params);
  const checkInDate = thsrCriteria?.checkInDate ?? criteria?.checkinDate ?? order.checkinDate ?? '';
  const checkOutDate = thsrCriteria?.checkOutDate ?? criteria?.checkoutDate ?? order.checkoutDate ?? '';

  return {
    bnb: {
      name: bnb.name,
      imageUrl: bnb.images?.lg[0],
      partnerNameHash: bnb.partnerNameHash,
      houseRule: bnb.houseRule,
      bnbTypeId: isActivity ? bnb.type?.id : bnb.bnbType,
    },
    room: { name: room.name, images: room.images },
    order: {
      checkInDate,
      checkInHour: formatTimeToHHmm(order.checkInTime),
      checkInHourRange: order.checkInTimeRange,
      checkOutDate,
      checkOutHour: formatTimeToHHmm(bnb.checkInInfo?.checkOutTime),
      nights: countNights(checkInDate, checkOutDate),
      room: {
        groupType: room.groupType,
        count: params.roomCount ?? order.roomQuantity ?? 1,
        name: room.name,
        extraPeople: room.extraPeople,
      },
      adultCount,
      childCount,
      refundPolicyRules: orderPreview.refundPolicyRules ?? [],
      nonrefundableDateRanges: orderPreview.nonrefundableDateRanges,
      timezone: bnb.timezone,
      activityDays: bnb.activityDays,
      bnb: { bnbType: bnb.bnbType },
    },
    amount: amount && { ...amount, coupon },
    ratePlan: amount?.ratePlan ?? ratePlan,
    packageInfo: orderPreview.package,
    combinationOption: amount?.combinationOption,
    isPackageMode: bnb.type?.isPackageMode === true,
    thsrOriginPrice: orderPreview.thsrOriginPrice,
    thsrFinalPrice: orderPreview.thsrFinalPrice,
  };
}
