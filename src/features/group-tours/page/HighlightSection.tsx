import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import { HIGHLIGHT_CONTENT_VIEW_PICTURE_GROUP, TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import type { ActivityRecord } from '@/data/http';
import { SectionTitle } from '@/features/activities/blocks/SectionTitle';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { ImageSwiper } from '@/ui/widgets/ImageSwiper';
import { ReadMore } from '@/ui/widgets/ReadMore';
import { Highlight, Wrapper } from './HighlightSection.styles';

type Highlights = NonNullable<ActivityRecord['highlightContents']>;
type HighlightPhotos = NonNullable<Highlights[number]['photos']>;

const SIDE_SPACE = 32;
const DOTS_BELOW_PICTURE = -16;

/** What makes a group tour special, in words and pictures. */
export function HighlightSection({ highlightContents }: { highlightContents: Highlights }) {
  const { t } = useLocale();
  return (
    <ReadMore isDynamic clickEventName={TRACKING_EVENT.CLICK_GIT_VIEW_MORE_HIGHLIGHT}>
      <Wrapper testID="highlight-section">
        <SectionTitle>{t('view_git_block_inblock_highlight_title')}</SectionTitle>
        {highlightContents.map(({ content, photos = [] }, index) => (
          <Highlight key={index}>
            <HTMLRenderer source={{ html: content }} />
            {photos.length > 0 && <Photos photos={photos} />}
          </Highlight>
        ))}
      </Wrapper>
    </ReadMore>
  );
}

function Photos({ photos }: { photos: HighlightPhotos }) {
  const { width } = useWindowDimensions();
  const images = photos.map(({ url, description = '' }) => ({
    url: getImageWithSize(url, IMAGE_SIZE.LG),
    description,
  }));

  const report = (group: string) => ZuRivivere.logEvent(TRACKING_EVENT.HIGHLIGHT_CONTENT_VIEW_PICTURE, { group });

  const handlePressImage = (_: unknown, imageIndex: number) => () => {
    report(HIGHLIGHT_CONTENT_VIEW_PICTURE_GROUP.ENLARGE);
    navigate(ROUTE_NAME_MAP.PHOTO_PREVIEW, {
      images: images.map(({ url }) => url),
      imagesDesc: images.map(({ description }) => description),
      imageIndex,
      type: CATEGORY_TYPE.ACTIVITY,
    });
  };

  return (
    <ImageSwiper
      images={images}
      width={width - SIDE_SPACE}
      imgResizeMode="contain"
      dotBottomPosition={DOTS_BELOW_PICTURE}
      showPhotoQuantity
      type={CATEGORY_TYPE.ACTIVITY}
      testIDPrefix="highlight"
      onDirectionPress={report}
      onPressImage={handlePressImage}
    />
  );
}
