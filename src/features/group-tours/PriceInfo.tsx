import type { StyleProp, ViewStyle } from 'react-native';

import { type MessageKey, useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import { useAppSelector } from '@/data/store';
import { MemberPriceTag, type MemberPriceTagProps } from '@/features/product/blocks/list/MemberPriceTag';
import { OriginalPrice, Price, PriceRow, Unit, Wrapper } from './PriceInfo.styles';

type PriceInfoProps = {
  activity: {
    price: number;
    originalPrice: number;
    hasMemberDiscountPrice?: boolean;
    memberDiscountPrice?: number;
  };
  /** Chooses the unit of the price. */
  bnbTypeId?: number;
  /** The page that shows the price, for the reports. */
  from?: MemberPriceTagProps['from'];
  style?: StyleProp<ViewStyle>;
};

function getUnitKey(bnbTypeId?: number): MessageKey | null {
  const { isGroup, isCruise } = getBnbTypeFlags(bnbTypeId);
  if (isGroup) return 'list.listing.price_up';
  return isCruise ? 'cruise_list_price_person' : null;
}

/** The price from which a tour or cruise in a list starts. */
export function PriceInfo({ activity, bnbTypeId, from = '', style }: PriceInfoProps) {
  const { t, formatMoney } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { price, originalPrice, hasMemberDiscountPrice, memberDiscountPrice } = activity;
  const isSpecial = price !== originalPrice;
  const unitKey = getUnitKey(bnbTypeId);

  return (
    <Wrapper style={style} $isPriceFirst={!isLoggedIn}>
      <MemberPriceTag
        from={from}
        hasMemberDiscountPrice={hasMemberDiscountPrice}
        memberDiscountPrice={memberDiscountPrice}
      />
      <PriceRow>
        <Price $isSpecial={isSpecial}>{formatMoney(price)}</Price>
        {!!unitKey && <Unit $isSpecial={isSpecial}>{t(unitKey)}</Unit>}
        {!!isSpecial && <OriginalPrice>{formatMoney(originalPrice)}</OriginalPrice>}
      </PriceRow>
    </Wrapper>
  );
}
