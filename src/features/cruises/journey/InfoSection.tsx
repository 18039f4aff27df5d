import { useWindowDimensions } from 'react-native';

import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { openLink } from '@/features/content/blocks/openLink';
import { CATEGORY_TYPE, DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { colors } from '@/ui/tokens';
import { ImageSwiper, SwiperPage } from '@/ui/widgets/ImageSwiper';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { FloatText, FloatTextBlock, InfoBlock, Subtitle, SwiperBlock, Title } from './InfoSection.styles';
import { useJourneyReport } from './journeyActions';

/** The pictures of the journey, and what it is about. */
export function InfoSection() {
  const { width } = useWindowDimensions();
  const { journey } = useJourneyContext();
  const report = useJourneyReport();
  const height = width * 0.5625;

  function openBanner(link: string) {
    report('ClickBanner', { banner_url: link });
    openLink(link);
  }

  return (
    <>
      <SwiperBlock $height={height}>
        <ImageSwiper
          images={journey?.banners}
          width={width}
          loop
          type={CATEGORY_TYPE.DEFAULT}
          testIDPrefix="journey-banner"
          renderItem={({ text, textBackgroundColor, mobileImageUrl, imageUrl, linkUrl }, index) => (
            <SwiperPage height={height} onPress={linkUrl ? () => openBanner(linkUrl) : undefined}>
              <PlaceHolderFastImage
                source={{ uri: mobileImageUrl || imageUrl }}
                priority={index < 4 ? 'high' : 'normal'}
                defaultSource={DEFAULT_IMAGE.DEFAULT}
                style={{ width: '100%', height }}
              />
              {!!text && (
                <FloatTextBlock $color={textBackgroundColor || colors.primary[5]}>
                  <FloatText>{text}</FloatText>
                </FloatTextBlock>
              )}
            </SwiperPage>
          )}
        />
      </SwiperBlock>
      <InfoBlock>
        <Title>{journey?.title}</Title>
        <Subtitle>{journey?.description}</Subtitle>
      </InfoBlock>
    </>
  );
}
