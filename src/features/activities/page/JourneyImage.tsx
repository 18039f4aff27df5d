import { Image } from 'expo-image';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';

type JourneyImageProps = {
  /** An address with the token "{size}". */
  photoUrl: string;
  /** What is left free of the window's width. */
  occupiedSpace: number;
  /** Called for a picture that can't be loaded, too. */
  onLoadEnd?: () => void;
};

/** A picture of an itinerary in its own proportions. It takes no room before it is there. */
export function JourneyImage({ photoUrl, occupiedSpace, onLoadEnd }: JourneyImageProps) {
  const uri = getImageWithSize(photoUrl, IMAGE_SIZE.LG);
  const [loaded, setLoaded] = useState({ uri: '', ratio: 0 });
  const width = useWindowDimensions().width - occupiedSpace;
  // Phones load no picture that has no area.
  const height = loaded.uri === uri ? width * loaded.ratio : 1;
  return (
    <Image
      testID="journey-image"
      source={{ uri }}
      style={{ width, height }}
      contentFit="contain"
      // A browser would wait until it is scrolled near, and the itinerary waits for all of its pictures.
      loading="eager"
      onLoad={({ source }) => {
        setLoaded({ uri, ratio: source.height / source.width || 0 });
        onLoadEnd?.();
      }}
      onError={() => onLoadEnd?.()}
    />
  );
}
