import type { StyleProp, ViewStyle } from 'react-native';

import type { StayListItem } from '@/data/http';
import { FavoriteButton } from '@/features/product/blocks/list/FavoriteButton';
import { RatingScoreStatus } from '@/features/product/blocks/page/RatingScoreStatus';
import { getImageWithSize } from '@/ui/widgets/getImageWithSize';
import { StayFacts } from '../StayFacts';
import {
  BnbItemCard,
  BnbItemContainer,
  BnbName,
  LeftContent,
  MainBlock,
  RightContent,
  StyledBnbTag,
  StyledPlaceHolderFastImage,
  StyledPriceInfo,
  TitleRatingBlock,
  tagStyle,
  Wrapper,
} from './MapBnbCard.styles';
import { useCardFade } from './useCardFade';

export const emptyBnbImage: number = require('../../../../assets/images/empty_bnb_img_sm.png');
export const emptyBnbImageSquare: number = require('../../../../assets/images/empty_bnb_img_square.png');

export type MapBnbCardProps<Stay extends StayListItem = StayListItem> = {
  bnb: Stay;
  width: number;
  onBnbItemPress: (bnb: Stay) => void;
  getFavoriteTrackingData: (bnb: Stay) => Record<string, unknown>;
  /** In the list of favourites: the stay has been taken out, and the card has faded away. */
  onDeletePress?: (bnb: Stay) => void;
  /** The guest wants the stay back after all. */
  onRecovery?: (bnb: Stay) => void;
  isFromFavorite?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One stay in little room: the picture stands beside the words. */
export function MapBnbCard<Stay extends StayListItem>({
  bnb,
  width,
  onBnbItemPress,
  getFavoriteTrackingData,
  onDeletePress,
  onRecovery,
  isFromFavorite = false,
  style,
}: MapBnbCardProps<Stay>) {
  const { numberOfReviews = 0, overallRating = 0 } = bnb;

  const { fade, fadeAway, comeBack } = useCardFade({
    onGone: () => onDeletePress?.(bnb),
    onBack: () => onRecovery?.(bnb),
  });

  return (
    <Wrapper style={fade}>
      <BnbItemCard testID={`map-bnb-card-${bnb.id}`} style={[{ width }, style]} onPress={() => onBnbItemPress(bnb)}>
        <BnbItemContainer>
          <LeftContent>
            <StyledPlaceHolderFastImage source={{ uri: getImageWithSize(bnb.image) }} defaultSource={emptyBnbImage} />
            <StyledBnbTag bnb={bnb} />
          </LeftContent>
          <RightContent>
            <MainBlock>
              <TitleRatingBlock>
                <BnbName numberOfLines={1}>{bnb.name}</BnbName>
                {numberOfReviews > 0 && (
                  <RatingScoreStatus score={overallRating} count={numberOfReviews} showRatingLevel={false} />
                )}
              </TitleRatingBlock>
              <FavoriteButton
                bnb={bnb}
                isFromMap={!isFromFavorite}
                isFromFavorite={isFromFavorite}
                getFavoriteTrackingData={getFavoriteTrackingData}
                onDeletePress={fadeAway}
                onRecovery={comeBack}
              />
            </MainBlock>
            <StayFacts bnb={bnb} tagStyle={tagStyle} />
            <StyledPriceInfo bnb={bnb} from={isFromFavorite ? '' : 'Map'} isFromFavorite={isFromFavorite} />
          </RightContent>
        </BnbItemContainer>
      </BnbItemCard>
    </Wrapper>
  );
}
