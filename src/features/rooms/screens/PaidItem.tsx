/*
 * Shows the paid item from the route: a picture swiper on top, then one section for each filled
 * HTML description or, where there is no such list, the name with a plain description. The page's
 * own width sizes both the pictures and the HTML.
 */
import { type MessageKey, useLocale } from '@/core/locale';
import { PAID_ITEM_TYPE } from '@/core/utils';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { colors } from '@/ui/tokens';
import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { ImageSwiper } from '@/ui/widgets/ImageSwiper';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { useOwnWidth } from '@/ui/widgets/useOwnWidth';
import { Description, Screen, Section, Title } from './PaidItem.styles';

/**
 * Headings for the known keys of descriptionList.
 */
const TITLES: Record<string, MessageKey> = {
  [PAID_ITEM_TYPE.MANDATORY_FEES]: 'paid_item_title_mandatory_fees',
  [PAID_ITEM_TYPE.OPTIONAL_FEES]: 'paid_item_title_optional_fees',
  [PAID_ITEM_TYPE.VALUE_ADDS]: 'paid_item_title_value_adds',
};

/** One extra or fee of a rate plan, with its pictures. */
export function PaidItem() {
  const { paidItem } = useRouteParams(ROUTE_NAME_MAP.PAID_ITEM);
  const { t } = useLocale();
  // onLayout has to stay on the outer Screen, whose width is the one wanted here.
  const { width, onLayout } = useOwnWidth();

  // A descriptionList takes the place of description, and its entries without HTML are dropped.
  const { name, description, descriptionList } = paidItem;
  // An item without large pictures gets an empty list, which hides the swiper.
  const pictures = paidItem.images?.lg ?? [];
  // Keeps 16:9, so a width of 400 gives a height of 225.
  const height = width * 0.5625;
  // A key that TITLES doesn't know falls back to the name of the item.
  const getTitle = (key: string) => (TITLES[key] ? t(TITLES[key]) : name);

  return (
    <Screen bounces={false} onLayout={onLayout}>
      {pictures.length > 0 && (
        <ImageSwiper
          images={pictures}
          width={width}
          height={height}
          dotBottomPosition={16}
          renderItem={(uri, index) => (
            <PlaceHolderFastImage
              source={{ uri }}
              defaultSource={DEFAULT_IMAGE.DEFAULT}
              priority={index < 4 ? 'high' : 'normal'}
              imgResizeMode="contain"
              style={{ width, height, backgroundColor: colors.neutral[9] }}
            />
          )}
        />
      )}
      {descriptionList ? (
        Object.entries(descriptionList)
          .filter(([, html]) => html)
          .map(([key, html]) => (
            <Section key={key}>
              <Title>{getTitle(key)}</Title>
              <HTMLRenderer source={{ html }} contentWidth={width} />
            </Section>
          ))
      ) : (
        <Section>
          <Title>{name}</Title>
          <Description>{description}</Description>
        </Section>
      )}
    </Screen>
  );
}
