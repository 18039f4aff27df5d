import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';

export function ActionPicture({ imageUrl }: { imageUrl?: string }) {
  return (
    <PlaceHolderFastImage
      source={{ uri: imageUrl }}
      defaultSource={DEFAULT_IMAGE.DEFAULT}
      style={{ width: '100%', height: 200 }}
    />
  );
}
