import { useStatusBarHeight } from '@/ui/useStatusBarHeight';
import { Bar, Logo, StatusBarStrip } from './LogoHeader.styles';

/** The agency's name over a page that has no way back. */
export function LogoHeader() {
  const statusBarHeight = useStatusBarHeight();
  return (
    <>
      <StatusBarStrip $height={statusBarHeight} />
      <Bar testID="logo-header">
        <Logo source={require('../../../../assets/images/logo-colored.png')} accessibilityLabel="Orvane" />
      </Bar>
    </>
  );
}
