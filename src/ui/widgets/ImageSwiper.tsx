/*
 * Shows pictures one page at a time, with optional arrows, dots, a count and captions laid over
 * them. The carousel moves by swiping, by timer or through its ref when an arrow is pressed, and
 * two records follow it. The shared value `progress` links the carousel to the dots, while the
 * state `currentIndex` decides which arrows are shown and feeds the count on list cards. Callers
 * may draw their own pages through `renderItem` and can build them from `SwiperPage`.
 */
import { type ReactElement, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';

import { CATEGORY_TYPE, type CategoryType, DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { colors } from '@/ui/tokens';
import {
  ArrowPlace,
  Description,
  DescriptionWrapper,
  Dots,
  ImageCount,
  ImageWrapper,
  Wrapper,
} from './ImageSwiper.styles';
import { InlineIconText } from './InlineIconText';
import { PlaceHolderFastImage, type PlaceHolderFastImageProps } from './PlaceHolderFastImage';
import { DIRECTION, type Direction, SwiperButton } from './SwiperButton';

export type SwiperPicture = { url: string; description?: string; photoFileName?: string };

type ImageSwiperProps<Item> = {
  images?: readonly Item[] | null;
  width?: number;
  height?: number;
  /** Gives the press handler of a picture; it is asked while the picture is drawn. */
  onPressImage?: (item: Item, index: number) => (() => void) | undefined;
  /** Draws a page; where it gives nothing, the standard page is drawn. */
  renderItem?: (item: Item, index: number) => ReactElement | null | undefined;
  /**
   * Chooses the default picture and, for list cards, the look of the arrows and the count.
   */
  type?: CategoryType;
  imgResizeMode?: PlaceHolderFastImageProps['imgResizeMode'];
  loop?: boolean;
  /** Milliseconds between two pages that turn by themselves; 0 turns none. */
  interval?: number;
  mode?: 'default' | 'parallax';
  /**
   * Takes effect in parallax mode alone.
   */
  modeConfig?: { scale?: number; adjacentScale?: number; offset?: number };
  showPagination?: boolean;
  /** How far the dots lie above the bottom edge, or below it when negative. */
  dotBottomPosition?: number;
  showDirectionBtn?: boolean;
  onDirectionPress?: (direction: Direction) => void;
  onItemChange?: (index: number) => void;
  showDescription?: boolean;
  showPhotoQuantity?: boolean;
  hasBorderRadius?: boolean;
  borderRadius?: number;
  testIDPrefix?: string;
};

export function ImageSwiper<Item = SwiperPicture>({
  images,
  width = 0,
  height,
  onPressImage,
  renderItem,
  type = CATEGORY_TYPE.ACTIVITY,
  imgResizeMode = 'cover',
  loop = false,
  interval = 0,
  mode = 'default',
  modeConfig = {},
  showPagination = true,
  dotBottomPosition = 6,
  showDirectionBtn = true,
  onDirectionPress,
  onItemChange,
  showDescription = false,
  showPhotoQuantity = false,
  hasBorderRadius = true,
  borderRadius = 4,
  testIDPrefix = '',
}: ImageSwiperProps<Item>) {
  const carousel = useRef<CarouselRef>(null);
  const progress = useSharedValue(0);
  const [currentIndex, setCurrentIndex] = useState(0);

  const pictures = images ?? [];
  // A missing height, or one of 0, gives way to 16:9 of the width: 320 wide makes 180 high.
  const pageHeight = height || width * 0.5625;
  // One picture or none leaves nothing to turn to, so scrolling, autoplay, looping, arrows, count
  // and dots are all off.
  const canSwipe = pictures.length > 1;
  // Looping keeps both arrows in view; without it, the left one is missing on the first page and
  // the right one on the last.
  const isLooping = loop && canSwipe;
  const isListCard = type === CATEGORY_TYPE.LIST_CARD;
  const toTestID = (name: string) => (testIDPrefix === '' ? undefined : `${testIDPrefix}-${name}`);

  const handleDirectionPress = (direction: Direction) => {
    const step = direction === DIRECTION.LEFT ? -1 : 1;
    if (step < 0) carousel.current?.prev();
    else carousel.current?.next();
    // The index is set at once instead of waiting for `onSnapToItem`. Adding the length before
    // taking the remainder keeps it from going negative: with 5 pictures, left from 0 gives (0 - 1
    // + 5) % 5 = 4, and right from 4 gives (4 + 1 + 5) % 5 = 0.
    setCurrentIndex((currentIndex + step + pictures.length) % pictures.length);
    onDirectionPress?.(direction);
  };

  // The first four pictures ask for high priority. Captions count from 1, so index 0 of 5 reads
  // "1/5 - text", or just "1/5" without a description.
  const renderPage = ({ item, index }: { item: Item; index: number }) => {
    const ownPage = renderItem?.(item, index);
    if (ownPage) return ownPage;

    // The cast is unchecked: items of another shape need a `renderItem` that returns a page for
    // each of them, since `url` is read here.
    const { url, description } = item as SwiperPicture;
    return (
      <SwiperPage
        key={`image-${url}-${index}`}
        height={pageHeight}
        borderRadius={hasBorderRadius ? borderRadius : 0}
        onPress={onPressImage?.(item, index)}
      >
        <PlaceHolderFastImage
          source={{ uri: url }}
          priority={index < 4 ? 'high' : 'normal'}
          defaultSource={DEFAULT_IMAGE[type]}
          imgResizeMode={imgResizeMode}
          style={{ width: '100%', height: pageHeight, backgroundColor: colors.neutral[2] }}
        />
        {!!showDescription && (
          <DescriptionWrapper>
            <Description>{[`${index + 1}/${pictures.length}`, description].filter(Boolean).join(' - ')}</Description>
          </DescriptionWrapper>
        )}
      </SwiperPage>
    );
  };

  // A negative dot position becomes a bottom margin of the same size: -12 puts the dots 12 below
  // the pictures and keeps 12 free there.
  return (
    <Wrapper $height={pageHeight} $marginBottom={dotBottomPosition > 0 ? 0 : -dotBottomPosition}>
      <Carousel
        ref={carousel}
        data={pictures as Item[]}
        renderItem={renderPage}
        style={{ width, height: pageHeight }}
        scrollEnabled={canSwipe}
        loop={isLooping}
        // Phones load each picture that is drawn, in view or not, so only the nearest are.
        renderWindowSize={4}
        autoplay={interval > 0 && canSwipe}
        autoplayInterval={interval}
        layout={mode === 'parallax' ? { type: 'parallax', ...modeConfig } : undefined}
        progress={progress}
        // A page that is touched on its pictures must still scroll up and down.
        onConfigurePanGesture={(gesture) => {
          gesture.config.touchAction = 'pan-y';
          // The pan starts only after about 10 points of sideways movement, so a mostly vertical
          // drag is not claimed at once.
          gesture.activeOffsetX([-10, 10]);
        }}
        onSnapToItem={(index) => {
          // `onItemChange` is called from here alone; the arrow handler itself reports through
          // `onDirectionPress`.
          onItemChange?.(index);
          setCurrentIndex(index);
        }}
      />
      {!!showDirectionBtn && canSwipe && (currentIndex > 0 || isLooping) && (
        <ArrowPlace $top={pageHeight / 2 - 12} $side="left">
          <SwiperButton
            direction={DIRECTION.LEFT}
            isListCard={isListCard}
            onDirectionPress={handleDirectionPress}
            testID={toTestID('swiper-left-btn')}
          />
        </ArrowPlace>
      )}
      {!!showDirectionBtn && canSwipe && (currentIndex < pictures.length - 1 || isLooping) && (
        <ArrowPlace $top={pageHeight / 2 - 12} $side="right">
          <SwiperButton
            direction={DIRECTION.RIGHT}
            isListCard={isListCard}
            onDirectionPress={handleDirectionPress}
            testID={toTestID('swiper-right-btn')}
          />
        </ArrowPlace>
      )}
      {!!showPhotoQuantity && canSwipe && (
        <ImageCount $isListCard={isListCard} pointerEvents="none" testID={toTestID('swiper-indicator')}>
          <InlineIconText
            type="solid"
            iconName="images"
            iconSize={16}
            fontSize={12}
            color={colors.neutral[0]}
            text={pictures.length}
            currentIndex={isListCard ? currentIndex : undefined}
          />
        </ImageCount>
      )}
      {!!showPagination && canSwipe && <Dots count={pictures.length} progress={progress} $bottom={dotBottomPosition} />}
    </Wrapper>
  );
}

type SwiperPageProps = { height: number; borderRadius?: number; onPress?: () => void; children: React.ReactNode };

/** One of its pages, for those who draw their own. */
export function SwiperPage({ height, borderRadius = 0, onPress, children }: SwiperPageProps) {
  // Without a handler the page is disabled, and the arrow function around `onPress` keeps the
  // press event from reaching it.
  return (
    <ImageWrapper $height={height} $borderRadius={borderRadius} disabled={!onPress} onPress={() => onPress?.()}>
      {children}
    </ImageWrapper>
  );
}
