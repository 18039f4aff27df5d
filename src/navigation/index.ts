export { useIsFocused, useScrollToTop } from '@react-navigation/native';
export {
  useCloseScreens,
  useFinishWith,
  useHiddenTabBar,
  useIsInStack,
  useLeaveGuard,
  useOnClose,
  useOnLeave,
  useParamsBelow,
  usePush,
  useReplace,
  useRouteKey,
  useRouteParams,
  useSetHeader,
  useSetRouteParams,
} from './hooks';
export {
  closeRoutes,
  closeSheet,
  closeStack,
  closeTopScreen,
  isBookingOpen,
  navigate,
  navigationRef,
  switchTo,
} from './navigate';
export { isRouteOpen, keysInFront, wayTo } from './openRoutes';
export type * from './RouteParams';
export { ROUTE_NAME_MAP, type RouteName } from './routeNames';
export { useDeed } from './useDeed';
export { type OwnScreen, useScreen, useWayHome, useWhenInFront } from './useScreen';
