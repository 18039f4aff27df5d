import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';

type CardPictureProps = { imageUrl?: string; index: number; height?: number };

const FIRST_CARDS = 4;
const topCorners = { borderTopLeftRadius: 4, borderTopRightRadius: 4 };

/** The picture over a card's texts; those of the first cards are fetched first. */
export function CardPicture({ imageUrl, index, height = 200 }: CardPictureProps) {
  return (
    <PlaceHolderFastImage
      source={{ uri: imageUrl }}
      priority={index < FIRST_CARDS ? 'high' : 'normal'}
      defaultSource={DEFAULT_IMAGE.DEFAULT}
      style={{ width: '100%', height, ...topCorners }}
    />
  );
}
