import { Image } from 'expo-image';
import { useState } from 'react';
import { Dimensions } from 'react-native';

import { isTablet } from '@/core/config';

// A tablet may show it in a sheet, which is narrower than the screen.
const width = isTablet ? '100%' : Dimensions.get('screen').width - 32;

/** As wide as the screen without its margins, and as high as the picture then is. */
export function HTMLImage({ uri, alt }: { uri?: string; alt?: string }) {
  const [ratio, setRatio] = useState<number>();
  if (!uri) return null;
  return (
    <Image
      source={{ uri }}
      alt={alt}
      style={{ width, aspectRatio: ratio ?? 2 }}
      onLoad={({ source }) => setRatio(source.width / source.height || undefined)}
    />
  );
}
