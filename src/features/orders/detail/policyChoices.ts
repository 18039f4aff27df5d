import { getBnbTypeFlags } from '@/core/utils';
import type { MemberOrderDetail } from '@/data/http';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';

type JudgedOrder = Pick<MemberOrderDetail, 'orderStatus' | 'cancelable'> & {
  bnb: Pick<MemberOrderDetail['bnb'], 'bnbType' | 'isGroup' | 'isPackageMode' | 'partnerNameHash'>;
};

/** Whether guests cancel an order by themselves or have to ask, and what its policy shows. */
export function getPolicyChoices({ bnb, orderStatus, cancelable = false }: JudgedOrder) {
  const { isTHSRBnb, isGroup, isCruise } = getBnbTypeFlags(bnb.bnbType);
  const isESim = bnb.partnerNameHash === PARTNER_NAME_HASH.Usimsa;
  const isBooked = orderStatus === ORDER_TYPES.SUCCESS;
  // An eSIM that was handed out can't be taken back.
  const isHandedOut = isESim && isBooked;
  return {
    showCancelButton: isTHSRBnb || (!isHandedOut && cancelable),
    showContactButton: isGroup || isCruise || isHandedOut || !cancelable,
    showTimeLine: isBooked && cancelable,
    showContactExplanation: !isESim && bnb.isPackageMode === true && !isBooked,
    isThsrBnb: isTHSRBnb,
    isThsrBnbCancelable: orderStatus === ORDER_TYPES.CONFIRMING && cancelable,
    isGroup: bnb.isGroup,
    bnbTypeId: bnb.bnbType,
  };
}
