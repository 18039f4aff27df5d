import { DEFAULT_IMAGE } from '@/ui/categoryPictures/categoryPictures';
import { PlaceHolderFastImage, type PlaceHolderFastImageProps } from '@/ui/widgets/PlaceHolderFastImage';

type FallbackImageProps = { imageUri?: string; resizeMode?: PlaceHolderFastImageProps['imgResizeMode'] };

/** A product's picture, filling its frame, or the one for products without. */
export function FallbackImage({ imageUri = '', resizeMode }: FallbackImageProps) {
  return (
    <PlaceHolderFastImage
      source={{ uri: imageUri }}
      defaultSource={DEFAULT_IMAGE.BNB}
      imgResizeMode={resizeMode}
      containerStyle={{ width: '100%', height: '100%' }}
      style={{ width: '100%', height: '100%' }}
    />
  );
}
