/*
 * Shows what a plan costs, with a discount tag, a member tag and the struck-out earlier price
 * where they apply. The partner programme, the kind of stay and the login state are first turned
 * into a few flags, and the drawing depends on those alone. The amount paid is drawn in every
 * case, and the unit behind it only where the price is per person.
 */
import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { useAppSelector } from '@/data/store';
import { MemberPriceTag } from '@/features/product/blocks/list/MemberPriceTag';
import { toDiscountWording } from '../plan/planWording';
import { StartFromPrice } from '../plan/StartFromPrice';
import { DiscountTag, DiscountText, ListPrice, PriceRow, Row, SmallText, Wrapper } from './PlanPriceInfo.styles';

export type PlanPriceInfoProps = {
  /** Before discounts. */
  defaultPrice: number;
  /** What is paid. */
  discountPrice: number;
  useDiscount?: boolean;
  /** Takes the place of `useDiscount` for the partner programme. */
  usePartnerDiscount?: boolean;
  hasMemberDiscountPrice?: boolean;
  /**
   * Handed to the member tag only, never drawn as the price here; 0 is passed on as null.
   */
  memberDiscountPrice?: number | null;
  partnerNameHash?: string;
  bnbTypeId?: number;
  isFromActivity?: boolean;
  isGroup?: boolean;
  /** Drawn in a sheet, which names the unit itself. */
  isModal?: boolean;
  /** "horizontal" stands at the start, anything else at the end. */
  align?: string;
};

/** The price of a rate plan, with what it cost before. */
export function PlanPriceInfo({
  defaultPrice,
  discountPrice,
  useDiscount = false,
  usePartnerDiscount = false,
  hasMemberDiscountPrice = false,
  memberDiscountPrice = null,
  partnerNameHash,
  bnbTypeId,
  isFromActivity = false,
  isGroup = false,
  isModal = false,
  align = 'horizontal',
}: PlanPriceInfoProps) {
  const texts = useLocale();
  const { t, formatMoney } = texts;
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);

  const isPartner = partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  const { isCruise, isTHSRBnb } = getBnbTypeFlags(bnbTypeId);
  // For the partner only `usePartnerDiscount` counts, even when `useDiscount` is set. The discount
  // tag and the struck-out price both follow this flag, so they appear together or not at all.
  const hasDiscount = isPartner ? usePartnerDiscount : useDiscount;
  // Needs a login and a member price. Outside the partner programme it also needs a running
  // discount: a member who sees a plan without a sale gets no tag, while the same plan from the
  // partner has one.
  const hasMemberTag = isLoggedIn && hasMemberDiscountPrice && (hasDiscount || isPartner);
  // Group tours and cruises are priced per person. The partner's prices and those in a sheet go
  // without the unit, so a cruise at 800 reads "TWD 800" in a sheet and "TWD 800/人" elsewhere.
  const isPerPerson = !isPartner && !isModal && (isGroup || isCruise);

  // The row of tags is left out when it would be empty, so it takes up no space above the price.
  return (
    <Wrapper $isAtStart={align === 'horizontal'} $isAtBottom={isFromActivity}>
      {!!(hasDiscount || hasMemberTag) && (
        <Row>
          {!!hasDiscount && (
            <DiscountTag>
              <DiscountText>{toDiscountWording(defaultPrice, discountPrice, texts)}</DiscountText>
            </DiscountTag>
          )}
          {!!hasMemberTag && (
            <MemberPriceTag hasMemberDiscountPrice memberDiscountPrice={memberDiscountPrice || null} />
          )}
        </Row>
      )}
      {!!hasDiscount && <ListPrice $isFromActivity={isFromActivity}>{formatMoney(defaultPrice)}</ListPrice>}
      <PriceRow>
        <StartFromPrice price={discountPrice} hasStartFrom={!isPartner && isTHSRBnb} />
        {!!isPerPerson && <SmallText>{t('view.git.block.inblock_price_person')}</SmallText>}
      </PriceRow>
    </Wrapper>
  );
}
