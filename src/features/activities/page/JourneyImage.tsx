import { Image } from 'expo-image';
import { useState } from 'react';

import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';

type JourneyImageProps = {
  /** An address with the token "{size}". */
  photoUrl: string;
  /** Called for a picture that can't be loaded, too. */
  onLoadEnd?: () => void;
};

/** A picture of an itinerary, as wide as its place and in its own proportions. It takes no room before it is there. */
export function JourneyImage({ photoUrl, onLoadEnd }: JourneyImageProps) {
  const uri = getImageWithSize(photoUrl, IMAGE_SIZE.LG);
  const [loaded, setLoaded] = useState({ uri: '', ratio: 0 });
  // Phones load no picture that has no area.
  const size = loaded.uri === uri && loaded.ratio ? { aspectRatio: loaded.ratio } : { height: 1 };
  return (
    <Image
      testID="journey-image"
      source={{ uri }}
      style={{ width: '100%', ...size }}
      contentFit="contain"
      // Else Android would decode it anew for each height, and what it then reports could change the height again.
      allowDownscaling={false}
      // A browser would wait until it is scrolled near, and the itinerary waits for all of its pictures.
      loading="eager"
      onLoad={({ source }) => {
        setLoaded({ uri, ratio: source.width / source.height || 0 });
        // Phones may load a picture again for its new height.
        if (loaded.uri !== uri) onLoadEnd?.();
      }}
      onError={() => onLoadEnd?.()}
    />
  );
}
