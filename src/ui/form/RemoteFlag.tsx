import { onlineManager } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';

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
  // What was lost with the line comes back with it.
  useEffect(() => onlineManager.subscribe(() => setHasFailed(false)), []);

  if (hasFailed) return <FlagPlaceholder />;
  return <Image source={uri} contentFit="cover" style={flagImageStyle} onError={() => setHasFailed(true)} />;
}
