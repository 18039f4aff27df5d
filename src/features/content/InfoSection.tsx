/*
 * Puts a swiper of pictures as wide as the window above a block with title and description. A
 * press on a picture travels back to the caller as that banner's link, so the caller decides how
 * to open it.
 */
import { useWindowDimensions } from 'react-native';

import { ImageSwiper } from '@/ui/widgets/ImageSwiper';
import { SectionTitle } from './blocks/texts.styles';
import { Description, Section } from './InfoSection.styles';

type InfoSectionProps = {
  /**
   * Null and undefined both become an empty list before they reach the swiper.
   */
  banners?: readonly { imageUrl: string; linkUrl: string }[] | null;
  title?: string;
  description?: string;
  /** The block below follows without a gap. */
  isJoined?: boolean;
  hasLargeDescription?: boolean;
  onBannerPress: (link: string) => void;
};

/** What a promotion page begins with: its pictures, and what it is about. */
export function InfoSection({
  banners,
  title,
  description,
  isJoined = false,
  hasLargeDescription = false,
  onBannerPress,
}: InfoSectionProps) {
  // Read through the hook, so the pictures get their new width when the window turns or resizes.
  const { width } = useWindowDimensions();
  return (
    <>
      <ImageSwiper
        images={(banners ?? []).map(({ imageUrl, linkUrl }) => ({ url: imageUrl, linkUrl }))}
        width={width}
        loop
        hasBorderRadius={false}
        testIDPrefix="promotion-banner"
        onPressImage={({ linkUrl }) =>
          () =>
            onBannerPress(linkUrl)
          }
      />
      <Section $isJoined={isJoined}>
        <SectionTitle>{title}</SectionTitle>
        <Description $isLarge={hasLargeDescription}>{description}</Description>
      </Section>
    </>
  );
}
