/*
 * Shows a dimmed stay card whose one control is the favourite button. A press there goes through
 * `useCardFade`, which drives the card's style and reports back to the parent through `onGone` and
 * `onBack`. The card itself has no press handler, so it doesn't open the stay.
 */
import type { StayListItem } from '@/data/http';
import { FavoriteButton } from '@/features/product/blocks/list/FavoriteButton';
import { emptyBnbImage } from '@/features/stay-list/blocks/MapBnbCard';
import {
  BnbItemCardOffline,
  BnbItemContainer,
  BnbNameOffline,
  LeftContent,
  MainBlock,
  RightContent,
  StyledPlaceHolderFastImage,
  StyledPriceInfo,
  TitleRatingBlock,
  Wrapper,
} from '@/features/stay-list/blocks/MapBnbCard.styles';
import { useCardFade } from '@/features/stay-list/blocks/useCardFade';
import { getImageWithSize } from '@/ui/widgets/getImageWithSize';

type OfflineBnbCardProps = {
  bnb: StayListItem;
  width: number;
  getFavoriteTrackingData: (bnb: StayListItem) => Record<string, unknown>;
  /**
   * Both callbacks are optional; without them the card still fades, but the parent is not told.
   */
  onDeletePress?: (bnb: StayListItem) => void;
  onRecovery?: (bnb: StayListItem) => void;
  /**
   * Left out, it counts as false, and the button is then told that it is on the map.
   */
  isFromFavorite?: boolean;
};

/** A saved stay that is no longer sold: it can only be taken out of the list. */
export function OfflineBnbCard({
  bnb,
  width,
  getFavoriteTrackingData,
  onDeletePress,
  onRecovery,
  isFromFavorite = false,
}: OfflineBnbCardProps) {
  // The parent's callbacks are given to the fade and not to the button, so removing the row is
  // tied to the animation and not to the press itself. Both hand back the whole `bnb`, which lets
  // one handler serve many cards.
  const { fade, fadeAway, comeBack } = useCardFade({
    onGone: () => onDeletePress?.(bnb),
    onBack: () => onRecovery?.(bnb),
  });

  // The fade applies to the whole card, while the fixed 0.5 opacity dims just the image side and
  // leaves the button at full strength.
  return (
    <Wrapper style={fade}>
      <BnbItemCardOffline testID={`offline-bnb-card-${bnb.id}`} style={{ width }}>
        <BnbItemContainer>
          <LeftContent style={{ opacity: 0.5 }}>
            <StyledPlaceHolderFastImage source={{ uri: getImageWithSize(bnb.image) }} defaultSource={emptyBnbImage} />
          </LeftContent>
          <RightContent>
            <MainBlock>
              <TitleRatingBlock>
                <BnbNameOffline numberOfLines={1}>{bnb.name}</BnbNameOffline>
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
            <StyledPriceInfo bnb={bnb} />
          </RightContent>
        </BnbItemContainer>
      </BnbItemCardOffline>
    </Wrapper>
  );
}
