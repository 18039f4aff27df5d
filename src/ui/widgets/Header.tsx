import { type ReactNode, use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { getIOSStatusBarHeight, getPropertySearchMargin, isAndroid } from '@/core/config';
import { useLocale } from '@/core/locale';
import { NAV_BAR_HEIGHT } from '@/core/utils';
import { Icon } from '@/ui/icons/Icon';
import {
  Band,
  Chevron,
  Grabber,
  GrabberWrapper,
  HeaderContent,
  HeaderTitleWrap,
  LeftButton,
  LeftButtonWrap,
  RightButtonWrap,
  Title,
  Wrapper,
} from './Header.styles';

export type HeaderProps = {
  title?: string;
  /** Drawn in place of the title text. */
  titleComponent?: ReactNode;
  onLeftButtonPressed: () => void;
  /** A back chevron, or else a close cross. */
  isBack?: boolean;
  showLeft?: boolean;
  leftComponent?: ReactNode;
  rightButton?: ReactNode;
  hideRightButton?: boolean;
  /** A rule under the row. */
  isLine?: boolean;
  /** Presented as a sheet, which on iOS does not reach the status bar. */
  isModal?: boolean;
  hasGrabber?: boolean;
  /** No brand colour behind the status bar; on Android only with `isFromProperty`. */
  transparent?: boolean;
  shadow?: boolean;
  /** Centres the title on Android as on iOS. */
  isAndroidCenterHeader?: boolean;
  isFromProperty?: boolean;
  height?: number;
};

function getTopMargin(isModal: boolean, isFromProperty: boolean, topInset: number): number {
  if (isFromProperty) return isAndroid ? 36 : getPropertySearchMargin();
  return isAndroid || isModal ? 0 : getIOSStatusBarHeight(topInset);
}

export function Header({
  title = '',
  titleComponent,
  onLeftButtonPressed,
  isBack = true,
  showLeft = true,
  leftComponent,
  rightButton,
  hideRightButton = false,
  isLine = true,
  isModal = false,
  hasGrabber = false,
  transparent = false,
  shadow = false,
  isAndroidCenterHeader = false,
  isFromProperty = false,
  height = NAV_BAR_HEIGHT,
}: HeaderProps) {
  const { t } = useLocale();
  const topInset = use(SafeAreaInsetsContext)?.top ?? 0;
  // iOS and centred headers keep empty areas, so that the title stays in the middle.
  const keepsEmptyAreas = !isAndroid || isAndroidCenterHeader;
  // Android's sheets reach under the status bar, whose white icons need the blue.
  const isTransparent = transparent && (!isAndroid || isFromProperty);
  const hasLeftContent = showLeft || Boolean(leftComponent);

  return (
    <Band $topPadding={isAndroid && !isFromProperty ? topInset : 0} $isTransparent={isTransparent} $hasShadow={shadow}>
      <Wrapper $hasGrabber={hasGrabber}>
        {!!hasGrabber && (
          <GrabberWrapper>
            <Grabber />
          </GrabberWrapper>
        )}
        <HeaderContent
          $height={isFromProperty ? 64 : height}
          $topMargin={getTopMargin(isModal, isFromProperty, topInset)}
          $isFromProperty={isFromProperty}
          $hasShadow={shadow}
          $hasLine={isLine}
        >
          {!isFromProperty && (hasLeftContent || keepsEmptyAreas) && (
            <LeftButtonWrap>
              {!!showLeft && (
                <LeftButton
                  testID="header-back-btn"
                  accessibilityRole="button"
                  aria-label={t(isBack ? 'global.button.back' : 'alert.button.login_failed_close')}
                  onPress={() => onLeftButtonPressed()}
                >
                  {isBack && isAndroid ? (
                    <Chevron source={require('../../../assets/images/chevron-left.png')} />
                  ) : (
                    <Icon name={isBack ? 'chevron-left' : 'times'} size={24} color="#1EA1D6" gapWidth={0} />
                  )}
                </LeftButton>
              )}
              {leftComponent}
            </LeftButtonWrap>
          )}
          <HeaderTitleWrap
            $isCentered={keepsEmptyAreas}
            $hasSideMargins={isAndroid && !hasLeftContent && !isFromProperty}
          >
            {titleComponent || <Title numberOfLines={1}>{title}</Title>}
          </HeaderTitleWrap>
          {!hideRightButton && (Boolean(rightButton) || keepsEmptyAreas) && (
            <RightButtonWrap>{rightButton}</RightButtonWrap>
          )}
        </HeaderContent>
      </Wrapper>
    </Band>
  );
}
