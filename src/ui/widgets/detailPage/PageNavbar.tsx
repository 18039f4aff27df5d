import type { ComponentProps, ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { isAndroid } from '@/core/config';
import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { useStatusBarHeight } from '@/ui/useStatusBarHeight';
import { Header } from '../Header';
import {
  ActionButton,
  Actions,
  BackChevron,
  OVERLAY,
  Shade,
  SolidTitle,
  TitleArea,
  TransparentBar,
} from './PageNavbar.styles';

type AnimatedStyle = ComponentProps<typeof Animated.View>['style'];

export type PageNavbarProps = {
  title: string;
  /** Carries the opacity of the solid bar. */
  headerStyles: AnimatedStyle;
  /** Carries the opacity of the transparent bar. */
  reversedHeaderStyles: AnimatedStyle;
  onBack: () => void;
  onShare: () => void;
  /** Draws a button before the share button of a bar. */
  renderAction?: (bar: string, color: string) => ReactNode;
};

/** The head of a product's page: see-through over the photos, solid further down. */
export function PageNavbar({
  title,
  headerStyles,
  reversedHeaderStyles,
  onBack,
  onShare,
  renderAction,
}: PageNavbarProps) {
  const { t } = useLocale();
  const statusBarHeight = useStatusBarHeight();

  const renderActions = (bar: string, color: string) => (
    <Actions>
      {renderAction?.(bar, color)}
      <ActionButton testID={`${bar}-share-btn`} accessibilityRole="button" onPress={onShare}>
        <Icon name="share" size={24} color={color} gapWidth={0} />
      </ActionButton>
    </Actions>
  );

  return (
    <>
      <Animated.View style={[OVERLAY, headerStyles]}>
        <Header
          isLine={false}
          titleComponent={
            <TitleArea $isWide={!!renderAction}>
              <SolidTitle numberOfLines={1}>{title}</SolidTitle>
            </TitleArea>
          }
          rightButton={renderActions('header', colors.primary[5])}
          onLeftButtonPressed={onBack}
        />
      </Animated.View>
      <Animated.View style={[OVERLAY, reversedHeaderStyles]} pointerEvents="box-none">
        <Shade />
        <TransparentBar $top={statusBarHeight}>
          <ActionButton
            testID="gallery-back-btn"
            accessibilityRole="button"
            aria-label={t('global.button.back')}
            onPress={onBack}
          >
            {isAndroid ? (
              <BackChevron />
            ) : (
              <Icon name="chevron-left" size={24} color={colors.neutral[0]} gapWidth={0} />
            )}
          </ActionButton>
          {renderActions('gallery', colors.neutral[0])}
        </TransparentBar>
      </Animated.View>
    </>
  );
}
