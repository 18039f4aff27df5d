import { Image } from 'expo-image';
import { useState } from 'react';
import { Dimensions } from 'react-native';

import { isTablet } from '@/core/config';

// A tablet may show it in a sheet, which is narrower than the screen.
const width = isTablet ? '100%' : Dimensions.get('screen').width - 32;

type HTMLImageProps = { uri?: string; alt?: string; isInCell?: boolean };

/** As wide as the screen without its margins, or as its table cell, and as high as the picture then is. */
export function HTMLImage({ uri, alt, isInCell }: HTMLImageProps) {
  const [ratio, setRatio] = useState<number>();
  if (!uri) return null;
  return (
    <Image
      source={{ uri }}
      alt={alt}
      style={{ width: isInCell ? '100%' : width, aspectRatio: ratio ?? 2 }}
      // The first size counts: Android decodes anew for each height, and what it then reports would change the height.
      onLoad={({ source }) => setRatio(ratio ?? (source.width / source.height || undefined))}
    />
  );
}
