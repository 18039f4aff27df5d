import { Pressable } from 'react-native';
import { BodyText, CardTitle } from '@/features/content/blocks/texts.styles';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import { CardPicture } from './CardPicture';
import type { FacilityPicture } from './journeyBody';

type FacilityCardProps = FacilityPicture & {
  index: number;
  /** The pictures of the whole row, through which the viewer leads, and what stands below each. */
  imageUrls: string[];
  imageDescriptions: string[];
  onPress: () => void;
};

export function FacilityCard({
  imageUrl,
  title,
  description,
  index,
  imageUrls,
  imageDescriptions,
  onPress,
}: FacilityCardProps) {
  function openPicture() {
    onPress();
    navigate(ROUTE_NAME_MAP.PHOTO_PREVIEW, {
      images: imageUrls,
      imagesDesc: imageDescriptions,
      imageIndex: index,
      type: CATEGORY_TYPE.DEFAULT,
    });
  }
  return (
    <Pressable role="button" onPress={openPicture} style={{ width: 280, gap: 4 }}>
      <CardPicture imageUrl={imageUrl} index={index} />
      <CardTitle>{title}</CardTitle>
      <BodyText>{description}</BodyText>
    </Pressable>
  );
}
