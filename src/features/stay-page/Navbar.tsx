/*
 * Connects a stay to `PageNavbar`: its name, the way back, sharing and the favourite heart. The
 * props that describe the stay travel as one group to both the share link and the heart's hook, so
 * the two work from the same dates and guests. The way back is chosen from the route's parameters
 * and the navigation history.
 */
import { useLocale } from '@/core/locale';
import type { Bnb, BnbComments } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import type { SearchQuery } from '@/data/store/search';
import { navigationRef, type RouteName, switchTo, useRouteParams, useScreen, useWayHome } from '@/navigation';
import { share } from '@/platform/share';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { PageNavbar, type PageNavbarProps } from '@/ui/widgets/detailPage';
import { ActionButton } from '@/ui/widgets/detailPage/PageNavbar.styles';
import { LoadingDots } from '@/ui/widgets/LoadingDots';
import { getShareLink } from './shareLink';
import { useFavoriteHeart } from './useFavoriteHeart';

type NavbarProps = Pick<PageNavbarProps, 'headerStyles' | 'reversedHeaderStyles'> & {
  checkInDate: string;
  checkOutDate: string;
  roomQuantity: number;
  peopleQuantity: number;
  searchQuery?: Partial<SearchQuery>;
  bnb: Bnb;
  bnbComments: BnbComments | undefined;
  userLoggedIn?: boolean;
  trackingObject?: TrackingObject;
  isShowAddFavorite?: boolean;
};

/** The head of the stay page: see-through over the photos, solid further down. */
export function Navbar({
  headerStyles,
  reversedHeaderStyles,
  searchQuery = {},
  userLoggedIn = false,
  isShowAddFavorite = true,
  ...stay
}: NavbarProps) {
  const { bnb } = stay;
  const { t, locale } = useLocale();
  const goBackFromStay = useWayBack();
  const heart = useFavoriteHeart({ ...stay, userLoggedIn });

  // The link is built on the press, from the dates, guests and language of the latest render.
  const shareStay = () =>
    share({ message: `${bnb.name} - Orvane`, url: getShareLink({ ...stay, locale, searchQuery }) });

  // `bar` keeps the test ids of several bars apart. A favourite has the same red in each bar,
  // while an empty heart and the loading dots take the bar's own `color`.
  const renderHeart = (bar: string, color: string) => (
    <ActionButton
      testID={`${bar}-favorite-btn`}
      accessibilityRole="button"
      aria-label={t('menu.tab.favorite')}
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
          color={heart.isFavorite ? colors.danger[5] : color}
          gapWidth={0}
        />
      )}
    </ActionButton>
  );

  return (
    <PageNavbar
      title={bnb.name}
      headerStyles={headerStyles}
      reversedHeaderStyles={reversedHeaderStyles}
      onBack={goBackFromStay}
      onShare={shareStay}
      renderAction={isShowAddFavorite ? renderHeart : undefined}
    />
  );
}

/** A stay that a search led to straight away returns to where the search began. */
function useWayBack() {
  // With `fromSearch` and a `nextPage`, but not from a property, the way back switches to that
  // page. With `fromSearch` from a property, or with no history, it goes home. Otherwise the
  // screen just closes. The history is checked on the press, since it can change after the render.
  const { fromSearch = false, nextPage = '', isFromProperty = false } = useRouteParams('Bnb');
  const screen = useScreen();
  const goHome = useWayHome();
  return () => {
    // The page that is returned to keeps what it was opened with.
    if (fromSearch && !isFromProperty && nextPage) switchTo(nextPage as RouteName, {});
    else if ((fromSearch && isFromProperty) || !navigationRef.canGoBack()) goHome();
    else screen.close();
  };
}
