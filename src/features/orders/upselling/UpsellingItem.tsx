import { DEFAULT_CURRENCY, useLocale } from '@/core/locale';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import type { FlatOffer } from '../blocks/upsellingOffers';
import {
  ActionLabel,
  Column,
  Name,
  OfferContent,
  OfferRow,
  Price,
  PriceRow,
  pictureStyle,
  TagRow,
  TagText,
} from './upselling.styles';
import { type OfferingOrder, useOpenOffer } from './useOpenOffer';

/** A product that can be added to an order. */
export function UpsellingItem({ item, ...order }: OfferingOrder & { item: FlatOffer }) {
  const { t, formatMoney } = useLocale();
  const openOffer = useOpenOffer(order);
  return (
    <OfferRow testID={`upselling-item-${item.id}`} accessibilityRole="button" onPress={() => openOffer(item)}>
      <OfferContent>
        <PlaceHolderFastImage
          source={{ uri: getImageWithSize(item.image, IMAGE_SIZE.LG) }}
          defaultSource={require('../../../../assets/images/empty_bnb_img_square.png')}
          style={pictureStyle}
        />
        <Column>
          <TagRow>
            {!!item.bnbTypeName && <TagText>{item.bnbTypeName}</TagText>}
            {!!item.isSubProduct && <TagText $isExclusive>{t('upselling_tag_exclusive')}</TagText>}
          </TagRow>
          <Name numberOfLines={2}>{item.name}</Name>
          <PriceRow>
            <Price>{item.amount ? formatMoney(item.amount, DEFAULT_CURRENCY) : ''}</Price>
            <ActionLabel>{t('order_detail_upselling_btn')}</ActionLabel>
          </PriceRow>
        </Column>
      </OfferContent>
    </OfferRow>
  );
}
