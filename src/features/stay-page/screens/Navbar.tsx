/*
 * Draws two bars over each other at the top of a stay, a solid one with the name and a transparent
 * one with a shade. Both stay mounted, and the caller fades them through the two animated styles.
 * They share one favourite state, one share action and one way back, so a press does the same in
 * either bar. Where the way back leads is worked out from the route's parameters.
 */
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getIOSStatusBarHeight, isAndroid } from '@/core/config';
import { useLocale } from '@/core/locale';
import type { Bnb, BnbComments } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import type { SearchQuery } from '@/data/store/search';
import {
  goBack,
  navigate,
  navigationRef,
  ROUTE_NAME_MAP,
  type RouteName,
  switchTo,
  useRouteParams,
} from '@/navigation';
import { share } from '@/platform/share';
import { Icon } from '@/ui/icons/Icon';
import { Header } from '@/ui/widgets/Header';
import { LoadingDots } from '@/ui/widgets/LoadingDots';
import { getShareLink } from '../shareLink';
import { useFavoriteHeart } from '../useFavoriteHeart';
import {
  ActionButton,
  Actions,
  BackChevron,
  OVERLAY,
  Shade,
  SolidTitle,
  TitleArea,
  TransparentBar,
} from './Navbar.styles';

type AnimatedStyle = ComponentProps<typeof Animated.View>['style'];

type NavbarProps = {
  /** Carries the opacity of the solid bar. */
  headerStyles: AnimatedStyle;
  /** Carries the opacity of the transparent bar. */
  reversedHeaderStyles: AnimatedStyle;
  checkInDate: string;
  checkOutDate: string;
  roomQuantity: number;
  peopleQuantity: number;
  searchQuery?: Partial<SearchQuery>;
  bnb: Bnb;
  bnbComments: BnbComments | undefined;
  userLoggedIn?: boolean;
  userToken?: string;
  trackingObject?: TrackingObject;
  /**
   * False removes the heart from both bars and tells the title area so through $hasHeart.
   */
  isShowAddFavorite?: boolean;
};

const BLUE = '#1E9FD2';
const WHITE = '#FFFFFF';

/** The head of the stay page: see-through over the photos, solid further down. */
export function Navbar({
  headerStyles,
  reversedHeaderStyles,
  searchQuery = {},
  userLoggedIn = false,
  isShowAddFavorite = true,
  ...stay
}: NavbarProps) {
  // The rest object holds the props that are not unpacked above: the stay, its comments, dates,
  // quantities, token and tracking object. It is spread into the heart and the share link, so a
  // prop unpacked by name, such as userLoggedIn, has to be passed on separately.
  const { bnb } = stay;
  const { locale } = useLocale();
  const { top } = useSafeAreaInsets();
  const goBackFromStay = useWayBack();
  const heart = useFavoriteHeart({ ...stay, userLoggedIn });

  // The link is built at the press, from the dates, guests and search query of the latest render.
  const shareStay = () =>
    share({ message: `${bnb.name} - Orvane`, url: getShareLink({ ...stay, locale, searchQuery }) });

  // Called once for each bar. The bar name keeps the test IDs apart, as in "header-share-btn" and
  // "gallery-share-btn", and the color suits the background: blue on the solid bar, white over the
  // photos. A favourite's heart has its own colour in both.
  const renderActions = (bar: string, color: string) => (
    <Actions>
      {!!isShowAddFavorite && (
        <ActionButton
          testID={`${bar}-favorite-btn`}
          accessibilityRole="button"
          aria-selected={heart.isFavorite}
          onPress={heart.toggle}
        >
          {heart.isPending ? (
            <LoadingDots color={color} />
          ) : (
            <Icon
              type={heart.isFavorite ? 'solid' : 'line'}
              name="heart"
              size={24}
              color={heart.isFavorite ? '#F4511E' : color}
              gapWidth={0}
            />
          )}
        </ActionButton>
      )}
      <ActionButton testID={`${bar}-share-btn`} accessibilityRole="button" onPress={shareStay}>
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
            <TitleArea $hasHeart={isShowAddFavorite}>
              <SolidTitle numberOfLines={1}>{bnb.name}</SolidTitle>
            </TitleArea>
          }
          rightButton={renderActions('header', BLUE)}
          onLeftButtonPressed={goBackFromStay}
        />
      </Animated.View>
      <Animated.View style={[OVERLAY, reversedHeaderStyles]} pointerEvents="box-none">
        <Shade />
        <TransparentBar $top={isAndroid ? top : getIOSStatusBarHeight()}>
          <ActionButton testID="gallery-back-btn" accessibilityRole="button" onPress={goBackFromStay}>
            {isAndroid ? <BackChevron /> : <Icon name="chevron-left" size={24} color={WHITE} gapWidth={0} />}
          </ActionButton>
          {renderActions('gallery', WHITE)}
        </TransparentBar>
      </Animated.View>
    </>
  );
}

/** A stay that a search led to straight away returns to where the search began. */
function useWayBack() {
  // Calls a hook, so it must run on every render of the bar; only the function it returns belongs
  // in a press handler.
  const { fromSearch = false, nextPage = '', isFromProperty = false } = useRouteParams('Bnb');
  // The order of the cases matters. From a search with nextPage, and not from a property, it
  // switches to that page. From a search and a property it goes to INDEX, even if there is a
  // screen to go back to. Otherwise it goes back, or to INDEX when there is no history. canGoBack
  // is asked at the press, so the answer fits the history of that moment.
  return () => {
    // The page that is returned to keeps what it was opened with.
    if (fromSearch && !isFromProperty && nextPage) switchTo(nextPage as RouteName, {});
    else if ((fromSearch && isFromProperty) || !navigationRef.canGoBack()) navigate(ROUTE_NAME_MAP.INDEX);
    else goBack();
  };
}
