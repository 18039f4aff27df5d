import { Image } from 'expo-image';
import { useState } from 'react';

import { CDN_URL } from '@/core/config';
import { FlagContainer, FlagPlaceholder, flagImageStyle } from './RemoteFlag.styles';

export function RemoteFlag({ countryCode }: { countryCode: string }) {
  const code = (countryCode || 'tw').toUpperCase();
  return (
    <FlagContainer role="img" aria-label={`${code} flag`} accessibilityHint="Displays selected country flag">
      <FlagImage key={code} uri={`${CDN_URL}/static/flags/flat/64/${code}.png`} />
    </FlagContainer>
  );
}

function FlagImage({ uri }: { uri: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <FlagPlaceholder />;
  return <Image source={uri} contentFit="cover" style={flagImageStyle} onError={() => setHasFailed(true)} />;
}
