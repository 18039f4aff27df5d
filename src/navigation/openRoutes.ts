import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef } from './navigate';
import type { RouteName } from './routeNames';

type State = NavigationState | PartialState<NavigationState> | undefined;

/** An open route and the navigator that holds it. */
export type Place = { key: string; navigator: NavigationState };

const rootState = (): State => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The way from the root to the route of this key, itself the last; empty once it is closed. */
export function wayTo(key: string, state = rootState()): Place[] {
  if (state?.stale !== false) return [];
  for (const route of state.routes) {
    const inner = route.key === key || !route.state ? [] : wayTo(key, route.state);
    if (route.key === key || inner.length > 0) return [{ key: route.key, navigator: state }, ...inner];
  }
  return [];
}

/** The keys of the screen that shows and of the routes around it, from the root inwards. */
export function keysInFront(state = rootState()): string[] {
  if (state?.stale !== false) return [];
  const { key, state: inner } = state.routes[state.index]!;
  return inner ? [key, ...keysInFront(inner)] : [key];
}

/** Whether a route of this name is open, also under a cover. */
export function isRouteOpen(name: RouteName, state = rootState()): boolean {
  if (state?.stale !== false) return false;
  return state.routes.some((route) => route.name === name || (route.state && isRouteOpen(name, route.state)));
}
