/*
 * Shows either a price or a short notice for one stay. A stay that can't be booked leaves early
 * with the notice; otherwise free cancellation, the member price and the price itself are stacked.
 * The login state from the store decides the order of the last two.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import type { StayListItem } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { PriceDisplay } from '@/features/product/blocks/list/PriceDisplay';
import {
  FreeCancel,
  InnerWrapper,
  PriceBlock,
  PriceContainer,
  StyledMemberPriceTag,
  Unit,
  UnitOffline,
  Wrapper,
} from './PriceInfo.styles';

type PriceInfoProps = {
  bnb: StayListItem;
  from?: 'List' | 'Map' | '';
  /**
   * Favourites leave out the member price tag; the price itself remains.
   */
  isFromFavorite?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What a stay costs for the searched nights, or why it can't be had. */
export function PriceInfo({ bnb, from = '', isFromFavorite = false, style }: PriceInfoProps) {
  const { t } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);

  // Only an explicit false counts as not bookable. A stay without this field goes on to show its
  // price.
  if (bnb.availableBooking === false) {
    return (
      <Wrapper style={style}>
        <PriceContainer>
          <PriceBlock>
            {bnb.isOffline ? (
              <UnitOffline>{t('alert.wording.bnb_not_available')}</UnitOffline>
            ) : (
              <Unit>{t('member.favorite.inventory_none')}</Unit>
            )}
          </PriceBlock>
        </PriceContainer>
      </Wrapper>
    );
  }
  // The tag is written before the price, but a visitor who isn't logged in and could get a member
  // discount sees the column reversed, with the price on top.
  return (
    <Wrapper style={style}>
      {!!bnb.freeCancel && <FreeCancel>{t('global.policy.free_cancellation')}</FreeCancel>}
      <InnerWrapper $isPriceFirst={!isLoggedIn && !!bnb.hasMemberDiscountPrice}>
        {!isFromFavorite && (
          <StyledMemberPriceTag
            $isLoggedIn={isLoggedIn}
            from={from}
            hasMemberDiscountPrice={bnb.hasMemberDiscountPrice}
            memberDiscountPrice={bnb.memberDiscountPrice}
          />
        )}
        <PriceDisplay currentPrice={bnb.price} originalPrice={bnb.originalPrice} instantBooking={bnb.instantBooking} />
      </InnerWrapper>
    </Wrapper>
  );
}
