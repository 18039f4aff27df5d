/*
 * Puts the placeholder image and the image swiper through their modes with pictures drawn in code,
 * so the good samples need no network. The same five numbered pictures feed the swipers, and the
 * digit on a picture tells which one is in view. Sizes follow the window's width, and a press on
 * the first swiper is written out below it.
 */
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';

import { CATEGORY_TYPE, DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { ImageSwiper, type SwiperPicture } from '@/ui/widgets/ImageSwiper';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Line, Page, Sample } from './parts';

/**
 * The SVG must be percent-encoded to stand in a data address: the `#` of a colour would otherwise
 * begin a fragment and cut the picture off. `#99e6f7` goes in as `%2399e6f7`.
 */
const draw = (color: string, text: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360"><rect width="640" height="360" fill="${color}"/><text x="290" y="200" font-size="72">${text}</text></svg>`,
  )}`;

/**
 * Only the third picture has a description, so the swiper is seen both with and without one while
 * swiping.
 */
const PICTURES: SwiperPicture[] = ['#99e6f7', '#ffe47a', '#80d993', '#ffbb99', '#b0bec5'].map((color, index) => ({
  url: draw(color, String(index + 1)),
  description: index === 2 ? 'Lobby' : undefined,
}));

const box = { width: 100, height: 70 };

/**
 * The `broken` picture points at a port on the device itself where normally nothing answers, so it
 * fails without leaving the machine. The last sample passes one picture together with `loop`, the
 * case where there is nothing to loop to.
 */
export function Pictures() {
  // Takes off the padding of 16 on either side of `Page`: a window of 390 leaves 358. The banner
  // adds the 32 back and undoes the padding with its margin. At 390 its height is 390 * 108 / 343,
  // about 122.8, and its scale 343 / 390, about 0.88, which brings the picture to 343 by 108.
  const width = useWindowDimensions().width - 32;
  // `onPressImage` is given the picture and its index and returns the handler, hence the two
  // arrows. Index 2 writes `picture 3`, in step with the digits drawn from 1.
  const [pressed, setPressed] = useState('');

  return (
    <Page>
      <Sample name="pictures: cover, contain, center, broken, empty address, none">
        <Line>
          <PlaceHolderFastImage source={{ uri: draw('#99e6f7', 'A') }} defaultSource={DEFAULT_IMAGE.BNB} style={box} />
          <PlaceHolderFastImage
            source={{ uri: draw('#99e6f7', 'A') }}
            defaultSource={DEFAULT_IMAGE.BNB}
            style={box}
            imgResizeMode="contain"
          />
          <PlaceHolderFastImage
            source={{ uri: draw('#99e6f7', 'A') }}
            defaultSource={DEFAULT_IMAGE.BNB}
            style={box}
            imgResizeMode="center"
          />
          <PlaceHolderFastImage
            source={{ uri: 'http://127.0.0.1:9/no.png' }}
            defaultSource={DEFAULT_IMAGE.BNB}
            style={box}
            testID="broken"
          />
          <PlaceHolderFastImage source={{ uri: '' }} defaultSource={DEFAULT_IMAGE.WIFI_SIM_CARDS} style={box} />
          <PlaceHolderFastImage source={undefined} defaultSource={DEFAULT_IMAGE.ACTIVITY} style={box} />
        </Line>
      </Sample>
      <Sample name="swiper">
        <ImageSwiper
          images={PICTURES}
          width={width}
          testIDPrefix="plain"
          showDescription
          onPressImage={(_, index) => () => setPressed(`picture ${index + 1}`)}
        />
        <Text testID="pressed">{pressed}</Text>
      </Sample>
      <Sample name="list card">
        <ImageSwiper
          images={PICTURES}
          width={width}
          height={180}
          type={CATEGORY_TYPE.LIST_CARD}
          borderRadius={0}
          showPagination={false}
          showPhotoQuantity
          testIDPrefix="card"
        />
      </Sample>
      <Sample name="banner">
        <View style={{ marginHorizontal: -16 }}>
          <ImageSwiper
            images={PICTURES}
            width={width + 32}
            height={((width + 32) * 108) / 343}
            loop
            interval={3000}
            borderRadius={8}
            dotBottomPosition={-8}
            showDirectionBtn={false}
            mode="parallax"
            modeConfig={{ scale: 343 / (width + 32), adjacentScale: 343 / (width + 32), offset: 40 }}
          />
        </View>
      </Sample>
      <Sample name="highlights">
        <ImageSwiper
          images={PICTURES}
          width={width}
          imgResizeMode="contain"
          dotBottomPosition={-16}
          showPhotoQuantity
        />
      </Sample>
      <Sample name="one picture">
        <ImageSwiper images={PICTURES.slice(0, 1)} width={200} loop showPhotoQuantity />
      </Sample>
    </Page>
  );
}
