// biome-ignore-all lint/correctness/noReactNativeRawText: a line is a text.
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIOS } from '@/core/config';
import { Line, Lines, List } from './FontView.styles';

const WEIGHTS = ['100', '200', '300', '400', 'normal', '500', '600', 'bold', '700', '800', '900'];

/** One sentence in every weight of the phone's font. */
export function FontView() {
  const insets = useSafeAreaInsets();

  return (
    <List>
      <Lines $bottomSpace={isIOS ? insets.bottom : 0}>
        {WEIGHTS.map((weight) => (
          <Line key={weight} $weight={weight}>{`我能吞下玻璃而不傷身體 ${weight}`}</Line>
        ))}
      </Lines>
    </List>
  );
}
