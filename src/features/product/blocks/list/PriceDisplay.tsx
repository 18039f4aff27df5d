import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { OriginalPrice, Price, PriceBlock, PriceContainer, Unit } from './PriceDisplay.styles';

type PriceDisplayProps = {
  currentPrice: number;
  originalPrice: number;
  /** Without it the guest's own. */
  currency?: string;
  instantBooking?: boolean;
};

/** The price of a night, beside the one it was lowered from. */
export function PriceDisplay({ currentPrice, originalPrice, currency, instantBooking = false }: PriceDisplayProps) {
  const { t, formatMoney } = useLocale();
  const isSpecial = Number(currentPrice) !== Number(originalPrice);
  return (
    <PriceContainer>
      <PriceBlock>
        {!!instantBooking && <Icon type="solid" name="instant-book" size={16} color={colors.warning[5]} />}
        <Price $isSpecial={isSpecial}>{formatMoney(currentPrice, currency)}</Price>
        <Unit $isSpecial={isSpecial}>{[t('list.listing.price_up'), t('searchbar.stay_nights')].join(' / ')}</Unit>
      </PriceBlock>
      {isSpecial && <OriginalPrice>{formatMoney(originalPrice, currency)}</OriginalPrice>}
    </PriceContainer>
  );
}
