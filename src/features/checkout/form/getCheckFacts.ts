import { getBnbTypeFlags } from '@/core/utils';
import type { OrderPreview } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getPackagePeopleCount } from '@/data/rules/roomDistribution';
import type { CheckKind } from '@/data/store/useCheckStore';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import type { CheckProduct } from './checkRecords';

export type CheckFacts = ReturnType<typeof getCheckFacts>;

/** What the checkout of a product depends on. */
export function getCheckFacts({
  bnb,
  kind: { isActivity, isGroup },
  params: { criteria, singleCount, singleCountUnit = 1, ticketCount },
  locale,
}: {
  bnb: CheckProduct;
  kind: CheckKind;
  params: CheckRouteParams;
  locale: string;
}) {
  const type = bnb.type?.id ?? bnb.bnbType;
  const { isCruise, isTHSRBnb, isCheckCustomer } = getBnbTypeFlags(type);
  const isPackageMode = bnb.type?.isPackageMode === true;
  const isHalcyra = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  const isReadInChinese = bnb.address?.country?.secName === 'Taiwan' && locale === 'zh-tw';
  const singleOffering = singleCount == null ? null : { count: singleCount, unitCount: singleCountUnit };
  const { adult = 0, child = [] } = criteria;

  return {
    type,
    isActivity,
    isGroup,
    isCruise,
    isTHSRBnb,
    isCheckCustomer,
    isPackageMode,
    isSubProduct: bnb.isSubProduct ?? false,
    isRtx: bnb.partnerNameHash === PARTNER_NAME_HASH.RTX,
    isTlLincoln: bnb.partnerNameHash === PARTNER_NAME_HASH['TL-Lincoln'],
    isHalcyra,
    /** Names as in the passport. */
    isEnglishOnly: isHalcyra || !(isActivity || isReadInChinese),
    hasSubsidy: Boolean(bnb.canApply2022GovSubsidy800Bnb || bnb.canApply2022GovSubsidy1300Bnb),
    peopleCount: isPackageMode
      ? getPackagePeopleCount({ singleOffering, ticketOfferings: ticketCount })
      : adult + child.length,
  };
}

/** How many people the price is for; none until the price of a package is known. */
export function getPricedPeopleCount(
  { isPackageMode, peopleCount }: CheckFacts,
  { amount }: Partial<OrderPreview>,
): number {
  if (!isPackageMode) return peopleCount;
  const { singleOffering, ticketOffering } = amount?.combinationOption ?? {};
  return getPackagePeopleCount({ singleOffering, ticketOfferings: ticketOffering });
}
