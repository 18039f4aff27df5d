export { useFocusEffect, useIsFocused, useScrollToTop } from '@react-navigation/native';
export {
  useCloseScreens,
  useFinishWith,
  useHiddenTabBar,
  useIsInStack,
  useLeaveGuard,
  useOnLeave,
  useParamsBelow,
  usePush,
  useReplace,
  useRouteParams,
  useSetHeader,
  useSetRouteParams,
} from './hooks';
export { closeStack, goBack, navigate, navigationRef, switchTo } from './navigate';
export type * from './RouteParams';
export { ROUTE_NAME_MAP, type RouteName } from './routeNames';
