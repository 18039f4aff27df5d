/*
 * Stacks two headers and fades the solid one in over the clear one as the page scrolls. Both carry
 * the logo and, for enterprise users, the label, in colours that suit their background, and both
 * are moved down by the top safe-area inset. The scroll position is a shared value, so the fade
 * runs without rendering the component again.
 */
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { colors } from '@/ui/tokens';
import { ClearHeader, EnterpriseLabel, Logo, Rule, SolidBar, SolidHeader } from './HomeHeader.styles';

/**
 * The scroll offset at which the solid header is fully opaque.
 */
const SOLID_FROM = 100;

/** The logo over the picture; as the guest scrolls, a solid bar takes its place. */
export function HomeHeader({ scrollY }: { scrollY: SharedValue<number> }) {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const isEnterpriseUser = useAppSelector((state) => state.user.isEnterpriseUser);
  // Clamped between 0 and 1: an offset of 50 gives 0.5, 250 gives 1, and the negative offset of an
  // iOS overscroll gives 0.
  const fade = useAnimatedStyle(() => ({ opacity: Math.min(Math.max(scrollY.get() / SOLID_FROM, 0), 1) }));

  return (
    <>
      <ClearHeader testID="home-header" $topInset={top}>
        <Logo source={require('../../../../assets/images/logo-white.png')} accessibilityLabel="Orvane" />
        {isEnterpriseUser && (
          <>
            <Rule $color={colors.neutral[0]} />
            <EnterpriseLabel $color={colors.neutral[0]}>{t('header.enterprise')}</EnterpriseLabel>
          </>
        )}
      </ClearHeader>
      {/* The same words again: screen readers have had them. */}
      <SolidHeader testID="home-header-solid" aria-hidden $topInset={top} style={fade}>
        <SolidBar>
          <Logo source={require('../../../../assets/images/logo-colored.png')} />
          {isEnterpriseUser && (
            <>
              <Rule $color={colors.neutral[4]} />
              <EnterpriseLabel $color={colors.primary[5]}>{t('header.enterprise')}</EnterpriseLabel>
            </>
          )}
        </SolidBar>
      </SolidHeader>
    </>
  );
}
