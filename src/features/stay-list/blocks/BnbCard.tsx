/*
 * Lays out one stay of a list as a single touchable card: the picture with its badges, then name,
 * rating and favourite button, then facts and price. It keeps no state of its own; a press hands
 * the stay back to the parent, and tracking data is fetched through a callback passed to the
 * favourite button.
 */
import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { StayListItem } from '@/data/http';
import { FavoriteButton } from '@/features/product/blocks/list/FavoriteButton';
import { RatingScoreStatus } from '@/features/product/blocks/page/RatingScoreStatus';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { StayFacts } from '../StayFacts';
import {
  ContentBlock,
  ImageBlock,
  InnerWrapper,
  imageStyle,
  LeftFloatTag,
  LeftFloatText,
  MainBlock,
  StyledBnbTag,
  StyledPriceInfo,
  Title,
  TitleRatingBlock,
  Touchable,
  Wrapper,
} from './BnbCard.styles';

/**
 * The type parameter lets a list use a richer stay type and get that same type back in its
 * callbacks, without casts.
 */
export type BnbCardProps<Stay extends StayListItem = StayListItem> = {
  bnb: Stay;
  onBnbCardPress: (bnb: Stay) => void;
  /**
   * Handed on to the favourite button, not called by the card itself.
   */
  getFavoriteTrackingData: (bnb: Stay) => Record<string, unknown>;
  /** The first card under the head of the property landing page. */
  isFromPropertyFirst?: boolean;
};

/** One stay of a result list. */
export function BnbCard<Stay extends StayListItem>({
  bnb,
  onBnbCardPress,
  getFavoriteTrackingData,
  isFromPropertyFirst = false,
}: BnbCardProps<Stay>) {
  const { t } = useLocale();
  // The defaults stand in only for undefined. A stay without a review count is thus treated as
  // having 0 reviews, and its rating is hidden.
  const { numberOfReviews = 0, overallRating = 0 } = bnb;
  const { isTHSRBnb } = getBnbTypeFlags(bnb.typeId);

  // The review check compares with 0 instead of using the number itself, because React Native
  // would try to render a bare 0 outside a text element. The first card on the property page
  // differs only in its top margin, 8 instead of 0.
  return (
    <Wrapper $isFromPropertyFirst={isFromPropertyFirst}>
      <Touchable testID={`bnb-card-${bnb.id}`} onPress={() => onBnbCardPress(bnb)}>
        <InnerWrapper>
          <ImageBlock>
            <PlaceHolderFastImage
              source={{ uri: getImageWithSize(bnb.image, IMAGE_SIZE.LG) }}
              defaultSource={DEFAULT_IMAGE.BNB}
              style={imageStyle}
            />
            <StyledBnbTag bnb={bnb} />
            {!!isTHSRBnb && (
              <LeftFloatTag>
                <LeftFloatText>{t('thsr.list_include_ticket_tag')}</LeftFloatText>
              </LeftFloatTag>
            )}
          </ImageBlock>
          <ContentBlock>
            <MainBlock>
              <TitleRatingBlock>
                <Title numberOfLines={1}>{bnb.name}</Title>
                {numberOfReviews > 0 && (
                  <RatingScoreStatus score={overallRating} count={numberOfReviews} showRatingLevel={false} />
                )}
              </TitleRatingBlock>
              <FavoriteButton bnb={bnb} getFavoriteTrackingData={getFavoriteTrackingData} />
            </MainBlock>
            <StayFacts bnb={bnb} />
            <StyledPriceInfo bnb={bnb} from="List" />
          </ContentBlock>
        </InnerWrapper>
      </Touchable>
    </Wrapper>
  );
}
