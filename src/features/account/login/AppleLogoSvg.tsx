import Svg, { Path } from 'react-native-svg';

import { colors } from '@/ui/tokens';

const APPLE =
  'M26.2 12.3c-2.300 0-3.700 1.200-5.300 1.200-1.700 0-3.400-1.100-5.500-1.100C11.600 12.400 8 15.500 8 21c0 5.800 4.200 12.500 7.600 12.500 1.800 0 2.900-1.200 5.200-1.200s3 1.200 5.100 1.200c2.500 0 4.600-3.400 5.900-6.800-2.600-1.100-4-3.200-4-5.700 0-2.200 1.200-4.100 3.200-5.300-1.300-2-3.200-3.400-4.800-3.400zM25.300 5c.2 3.300-2.300 6.300-5.400 6.500C19.600 8.300 22.200 5.200 25.300 5z';

/** For phones whose fonts lack the logo. */
export function AppleLogoSvg({ width, height }: { width: number; height: number }) {
  return (
    <Svg accessibilityLabel="Apple" width={width} height={height} viewBox="0 0 39 39">
      <Path d={APPLE} fill={colors.neutral[0]} />
    </Svg>
  );
}
