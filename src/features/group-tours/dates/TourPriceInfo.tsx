/*
 * Draws the price of one departure and a button that opens the tour at that date. The rate plan
 * decides which price counts: with a discount the old price is struck through above the new one,
 * without it the default price stands alone. The member tag has two places, among the discount
 * tags for a guest who is logged in and, in large form, below the price for one who is not.
 */
import { useLocale } from '@/core/locale';
import type { GroupTour } from '@/data/http';
import { MemberPriceTag } from '@/features/product/blocks/list/MemberPriceTag';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import {
  DiscountSection,
  DiscountTag,
  FinalPrice,
  PriceBefore,
  PricePerson,
  PriceSection,
  TagsWrapper,
  TourPriceWrapper,
  ViewButton,
} from './TourPriceInfo.styles';
import { getDiscountInfo } from './tourDates';

type TourPriceInfoProps = {
  ratePlan: GroupTour['ratePlan'];
  groupId: number;
  /** "YYYY-MM-DD" */
  date: string;
  isLoggedIn: boolean;
};

/** What one person pays for a departure, with the way to it. */
export function TourPriceInfo({ ratePlan, groupId, date, isLoggedIn }: TourPriceInfoProps) {
  const { t, locale, formatMoney } = useLocale();
  const {
    useDiscount: hasDiscount,
    discountPrice,
    defaultPrice,
    hasMemberDiscountPrice,
    memberDiscountPrice,
  } = ratePlan;
  // Worked out even when there is no discount, in which case it is not drawn. In zh-tw, 400
  // instead of 500 gives "8" under `view.tag.discount`, while 478 instead of 500 gives "4" under
  // `view.tag.discount_text`.
  const discount = getDiscountInfo(locale, discountPrice, defaultPrice);

  // The group id goes out as activityId and the date of the row, unformatted, as
  // activityStartDate, so the target screen gets the departure that was pressed.
  function openTour() {
    navigate(ROUTE_NAME_MAP.GROUP_VIEW, {
      isGroup: true,
      activityId: groupId,
      activityStartDate: date,
      scrollToPackageSection: true,
    });
  }

  // The same flag picks the struck-through block and the amount of the final price, so the two
  // agree: 500 struck through above 400, or 500 alone.
  return (
    <TourPriceWrapper>
      <PriceSection>
        {!!hasDiscount && (
          <DiscountSection>
            <TagsWrapper>
              <DiscountTag>{t(discount.messageKey, { discount: discount.value })}</DiscountTag>
              {!!isLoggedIn && !!hasMemberDiscountPrice && !!memberDiscountPrice && (
                <MemberPriceTag hasMemberDiscountPrice memberDiscountPrice={memberDiscountPrice} isActivity />
              )}
            </TagsWrapper>
            <PriceBefore>{formatMoney(defaultPrice)}</PriceBefore>
          </DiscountSection>
        )}
        <FinalPrice>
          {formatMoney(hasDiscount ? discountPrice : defaultPrice)}
          <PricePerson>{` ${t('view.git.block.inblock_price_person')}`}</PricePerson>
        </FinalPrice>
      </PriceSection>
      {!isLoggedIn && !!hasMemberDiscountPrice && <MemberPriceTag hasMemberDiscountPrice isActivity size="large" />}
      <ViewButton>
        <Button type="outline" testID="tour-date-view-btn" onPress={openTour}>
          {t('git_list_check_tour_popup_btn_check')}
        </Button>
      </ViewButton>
    </TourPriceWrapper>
  );
}
