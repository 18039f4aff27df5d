import {
  CommonActions,
  type ParamListBase,
  StackActions,
  useIsFocused,
  useNavigation,
  useNavigationState,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';

import { useEffect, useEffectEvent } from 'react';

import type { ParamsOf } from './RouteParams';
import type { RouteName } from './routeNames';

/** What this screen was opened with: `const { cityId } = useRouteParams('FavoriteDetail')`. */
export function useRouteParams<Name extends RouteName>(_name: Name): ParamsOf<Name> {
  return (useRoute().params ?? {}) as ParamsOf<Name>;
}

/** What tells this opening of a screen from every other. */
export function useRouteKey(): string {
  return useRoute().key;
}

/** Changes some of this screen's parameters; its header reads them again: `setRouteParams({ title, onHomePress })`. */
export function useSetRouteParams(): (params: Record<string, unknown>) => void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  return (params) => navigation.setParams(params);
}

/** Lets a screen replace its header: `setHeader(() => <Header … />)` in an effect. */
export function useSetHeader(): (header: NativeStackNavigationOptions['header']) => void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  return (header) => navigation.setOptions({ header });
}

/** Hides the tab bar while a screen inside a tab needs its place. */
export function useHiddenTabBar(isHidden: boolean): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isHidden) return;
    const tab = navigation.getParent();
    tab?.setParams({ isTabBarHidden: true });
    return () => tab?.setParams({ isTabBarHidden: false });
  }, [isHidden, navigation]);
}

/** Whether a route of this name is open in the navigator that holds this screen. */
export function useIsInStack(name: RouteName): boolean {
  return useNavigationState(({ routes }) => routes.some((route) => route.name === name));
}

/** Opens a route above this screen, also one that is open below it: an order that leads to another order. */
export function usePush(): (name: RouteName, params: Record<string, unknown>) => void {
  const navigation = useNavigation();
  return (name, params) => {
    if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
  };
}

/** Puts a route in the place of this screen; those below it stay. */
export function useReplace(): <Name extends RouteName>(name: Name, params: ParamsOf<Name>) => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return (name, params) =>
    navigation.dispatch({ ...StackActions.replace(name, params), source: key, target: navigation.getState()?.key });
}

/**
 * Ends a road through this navigator: opens a route above its first screen and closes all others, also the first one
 * if it is among `passed`, the steps of that road.
 */
export function useFinishWith(
  passed: readonly RouteName[],
): (name: RouteName, params: Record<string, unknown>) => void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  return (name, params) =>
    navigation.dispatch((state) => {
      const kept = state.routes.slice(0, 1).filter((route) => !passed.includes(route.name as RouteName));
      return CommonActions.reset({ ...state, index: kept.length, routes: [...kept, { name, params }] });
    });
}

/** Closes this screen and those below it, `count` in all; the whole navigator when it holds no more than these. */
export function useCloseScreens(): (count: number) => void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  return (count) => {
    if (!navigation.isFocused()) return;
    const { index } = navigation.getState();
    if (index >= count) navigation.dispatch(StackActions.pop(count));
    else navigation.getParent()?.goBack();
  };
}

/** What the screen below this one in the same navigator was opened with. */
export function useParamsBelow(): Record<string, unknown> | undefined {
  const { key } = useRoute();
  return useNavigationState(
    ({ routes }) =>
      routes[routes.findIndex((route) => route.key === key) - 1]?.params as Record<string, unknown> | undefined,
  );
}

/**
 * Calls back when something would close this screen, also when it lies under others. A leave guard may then keep it open.
 */
export function useOnClose(onClose: () => void): void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const close = useEffectEvent(onClose);
  useEffect(() => navigation.addListener('beforeRemove', () => close()), [navigation]);
}

/** The same, but only while the guest looks at this screen. */
export function useOnLeave(onLeave: () => void): void {
  const isFocused = useIsFocused();
  useOnClose(() => {
    if (isFocused) onLeave();
  });
}

/**
 * While `isGuarded`, whatever would close this screen first asks `onStopped`, which gets the way to go on. It may take it
 * at once.
 */
export function useLeaveGuard(isGuarded: boolean, onStopped: (leave: () => void) => void): void {
  const navigation = useNavigation();
  usePreventRemove(isGuarded, ({ data }) => onStopped(() => navigation.dispatch(data.action)));
}
