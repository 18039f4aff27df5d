import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import type { ImageLists } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { type CategoryType, DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { ImageSwiper } from '@/ui/widgets/ImageSwiper';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { BnbTags, type BnbTagsProps } from './BnbTags';
import { badge, Counter, PHOTO_HEIGHT, Photo, PlayPlace, SmallText, Wrapper } from './PhotoGallery.styles';

export type PhotoGalleryProps = {
  /** A stay, or another product with the same fields. */
  bnb: BnbTagsProps['bnb'] & { images: Partial<ImageLists>; youtubeVideoId?: string | null };
  type: CategoryType;
};

/** The photos at the top of a page. A press opens the video or all photos. */
export function PhotoGallery({ bnb, type }: PhotoGalleryProps) {
  const { t } = useLocale();
  const { width } = useWindowDimensions();
  const [shownIndex, setShownIndex] = useState(0);
  const { images, youtubeVideoId } = bnb;
  const photos = images.lg ?? [];

  function open(index: number) {
    if (index === 0 && youtubeVideoId) navigate(ROUTE_NAME_MAP.YOUTUBE_MODAL, { videoId: youtubeVideoId });
    else navigate(ROUTE_NAME_MAP.PHOTO_LIST, { images, type });
  }

  return (
    <Wrapper testID="photo-gallery">
      <ImageSwiper
        images={photos}
        width={width}
        height={PHOTO_HEIGHT}
        showDirectionBtn={false}
        showPagination={false}
        onItemChange={setShownIndex}
        renderItem={(uri, index) => (
          <Photo testID={`photo-${index}`} onPress={() => open(index)}>
            <PlaceHolderFastImage
              source={{ uri }}
              defaultSource={DEFAULT_IMAGE[type]}
              priority={index < 4 ? 'high' : 'normal'}
              style={{ width: '100%', height: PHOTO_HEIGHT }}
            />
            {index === 0 && !!youtubeVideoId && (
              <PlayPlace>
                <Button
                  type="outline"
                  size="large"
                  shape="pill"
                  level="secondary"
                  icon={{ type: 'solid', name: 'caret-right', color: colors.neutral[7] }}
                  testID="photo-play"
                  aria-label={t('view.button.view_campaign')}
                  onPress={() => open(0)}
                />
              </PlayPlace>
            )}
          </Photo>
        )}
      />
      <BnbTags bnb={bnb} wrapStyle={badge.wrap} choiceBnbImgStyle={badge.choiceIcon} newBnbStyle={badge.newText}>
        <SmallText>{t('view.tag.choice_bnb')}</SmallText>
      </BnbTags>
      {photos.length > 0 && (
        <Counter pointerEvents="none">
          <SmallText testID="photo-counter">{`${shownIndex + 1} / ${photos.length}`}</SmallText>
        </Counter>
      )}
    </Wrapper>
  );
}
