/*
 * Turns the product, the price preview and the search criteria into the flags and head counts that
 * the checkout steps read. Nothing is stored here: the values are worked out anew on each render
 * from the arguments, the locale and the check store. `people` follows the booked tickets in
 * package mode, while `reportedPeople` stays with the criteria in both modes.
 */
import { useLocale } from '@/core/locale';
import { getPeopleCount } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderPreview } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getPackagePeopleCount } from '@/data/rules/roomDistribution';
import { useCheckStore } from '@/data/store/useCheckStore';
import type { CheckProduct } from '../form/checkSteps';

/** What both steps derive from the product and the preview. */
export function useCheckStep({
  bnb,
  orderPreview,
  criteria,
}: {
  bnb: CheckProduct;
  orderPreview: Partial<OrderPreview>;
  criteria: { adult?: number; child?: unknown[] };
}) {
  const { locale } = useLocale();
  const { isActivity, isGroup } = useCheckStore();
  // The nested type id wins; `bnbType` is used only where that id is null or undefined.
  const { isCruise, isTHSRBnb, isCheckCustomer } = getBnbTypeFlags(bnb.type?.id ?? bnb.bnbType);

  const isPackageMode = bnb.type?.isPackageMode === true;
  // A preview without an amount or a combination leaves both offerings undefined instead of
  // throwing.
  const { singleOffering, ticketOffering } = orderPreview.amount?.combinationOption ?? {};
  const travellers = getPeopleCount({ adultCount: criteria.adult, childCount: criteria.child?.length });

  const isHalcyra = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  // Both the place and the language must match. Even then, the partner checked above still makes
  // `isEnglishOnly` true.
  const isReadInChinese = bnb.address?.country?.secName === 'Taiwan' && locale === 'zh-tw';

  return {
    isActivity,
    isGroup,
    isCruise,
    isTHSRBnb,
    isCheckCustomer,
    isPackageMode,
    isHalcyra,
    isRtx: bnb.partnerNameHash === PARTNER_NAME_HASH.RTX,
    isTlLincoln: bnb.partnerNameHash === PARTNER_NAME_HASH['TL-Lincoln'],
    /** Names as in the passport. */
    isEnglishOnly: isHalcyra || !(isActivity || isReadInChinese),
    hasSubsidy: Boolean(bnb.canApply2022GovSubsidy800Bnb || bnb.canApply2022GovSubsidy1300Bnb),
    people: isPackageMode ? getPackagePeopleCount({ singleOffering, ticketOfferings: ticketOffering }) : travellers,
    reportedPeople: travellers,
  };
}

export type CheckStepFacts = ReturnType<typeof useCheckStep>;
