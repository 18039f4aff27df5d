import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getIOSStatusBarHeight, isAndroid } from '@/core/config';
import { Bar, Logo, StatusBarStrip } from './LogoHeader.styles';

/** The agency's name over a page that has no way back. */
export function LogoHeader() {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <StatusBarStrip $height={isAndroid ? top : getIOSStatusBarHeight(top)} />
      <Bar testID="logo-header">
        <Logo source={require('../../../../assets/images/logo-colored.png')} accessibilityLabel="Orvane" />
      </Bar>
    </>
  );
}
