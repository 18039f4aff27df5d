import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Route,
  StackActions,
} from '@react-navigation/native';

import type { NavigateArguments } from './RouteParams';
import { ROUTE_NAME_MAP, type RouteName } from './routeNames';
import { pathFromRoot } from './routeParents';

/** The one handle on the navigation container; empty until the container has drawn its tree. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Here a guest may have filled in much, or hold a room that is not yet paid. */
const BOOKING_STEPS = new Set<string>([
  ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK,
  ROUTE_NAME_MAP.CHECK,
  ROUTE_NAME_MAP.SUB_ORDER_CHECK,
  ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK,
  ROUTE_NAME_MAP.THSR_UPSELLING_CHECK,
  ROUTE_NAME_MAP.PAYMENT,
  ROUTE_NAME_MAP.BALANCE_PAYMENT,
]);

type Params = Record<string, unknown> | undefined;
type OpenRoute = Route<string> & { state?: NavigationState | PartialState<NavigationState> };

/**
 * Opens a route, from a screen or from any other code. The name is looked for in the navigators around the screen
 * that shows, from the inside out; a name that none of them knows is reached through its whole path from the root. A
 * stack or screen that is already open is returned to, and the new parameters replace its own. Where this would close a
 * booking that lies in between, it is opened a second time instead. There is only one set of tabs: they do close it.
 * Before the app is drawn the call does nothing.
 */
export function navigate<Name extends RouteName>(name: Name, ...[params]: NavigateArguments<Name>): void {
  open(name, params as Params, false);
}

/**
 * As `navigate`, but the screen returned to keeps the parameters it is not given anew, and a booking above it closes: this
 * is the way back that ends a booking.
 */
export function switchTo<Name extends RouteName>(name: Name, ...[params]: NavigateArguments<Name>): void {
  open(name, params as Params, true);
}

function open(name: RouteName, params: Params, merge: boolean) {
  if (!navigationRef.isReady()) return;

  const [root, ...inner] = shownNavigators();
  if (!root) return;
  let navigator = [root, ...inner].findLast((state) => state.routeNames.includes(name));
  let target: { name: string; params: Params } = { name, params };
  if (!navigator) {
    navigator = root;
    for (const parent of pathFromRoot(name).slice(0, -1).reverse()) {
      target = { name: parent, params: { screen: target.name, params: target.params } };
    }
  }

  // Speak to the innermost navigator that is already there: those around it then come to the front by themselves,
  // and whatever lies above them closes.
  while (typeof target.params?.screen === 'string') {
    const opened: OpenRoute | undefined = navigator.routes.findLast((route) => route.name === target.name);
    if (!isDrawn(opened?.state) || !opened.state.routeNames.includes(target.params.screen)) break;
    if (!merge && isBelowBooking(target.name, navigator)) break;
    if (!uncover(opened, navigator)) return;
    navigator = opened.state;
    target = { name: target.params.screen, params: target.params.params as Params };
  }
  const pop = merge || !isBelowBooking(target.name, navigator);
  navigationRef.dispatch({
    ...CommonActions.navigate(target.name, target.params, { merge, pop }),
    target: navigator.key,
  });
}

/**
 * Closes what lies above a route, and says whether it did: a screen may ask the guest first. Moving on inside the route
 * would close it as well, but without a question.
 */
function uncover({ key }: OpenRoute, { routes, type, key: target }: NavigationState): boolean {
  const covers = type === 'stack' ? routes.length - 1 - routes.findIndex((route) => route.key === key) : 0;
  if (covers === 0) return true;
  // The screen that asks repeats the action later, and would name itself as its source.
  navigationRef.dispatch({ ...StackActions.pop(covers), source: routes.at(-1)!.key, target });
  return shownNavigators().some(({ routes: shown, index }) => shown[index]!.key === key);
}

function isBelowBooking(name: string, { routes }: NavigationState): boolean {
  const index = routes.findLastIndex((route) => route.name === name);
  return index >= 0 && name !== ROUTE_NAME_MAP.TAB_STACK && hasBooking(routes.slice(index + 1));
}

const hasBooking = (routes: readonly OpenRoute[]): boolean =>
  routes.some(({ name, state }) => BOOKING_STEPS.has(name) || (isDrawn(state) && hasBooking(state.routes)));

/** Whether a booking is open, also under a cover. Home, which lies below everything, would close it. */
export const isBookingOpen = (): boolean => hasBooking(shownNavigators()[0]?.routes ?? []);

function shownNavigators(): NavigationState[] {
  const navigators: NavigationState[] = [];
  let state: OpenRoute['state'] = navigationRef.getRootState();
  while (isDrawn(state)) {
    navigators.push(state);
    state = (state.routes[state.index] as OpenRoute).state;
  }
  return navigators;
}

function isDrawn(state: OpenRoute['state']): state is NavigationState {
  return state?.stale === false;
}

/**
 * Closes the sheet that shows, if there is one. On an iPhone a page above a sheet becomes a sheet too, and what it opens
 * in an outer stack, such as a calendar, stays below both.
 */
export function closeSheet(): void {
  // In a booking, where the bank's page is a sheet, it stays.
  if (!navigationRef.isReady() || isBookingOpen()) return;
  const { presentation }: { presentation?: string } = navigationRef.getCurrentOptions() ?? {};
  const navigators = shownNavigators();
  // The first screen of a stack is none, whatever it asks for.
  if (presentation && navigators.at(-1)!.index > 0) navigationRef.goBack();
  // This one is a stack of its own.
  else if (navigators[1]?.routes.at(-1)?.name === ROUTE_NAME_MAP.LOGIN_STACK) closeStack(ROUTE_NAME_MAP.LOGIN_STACK);
}

/** What the back key does, whichever screen shows. A screen closes itself with `useScreen().close`. */
export function closeTopScreen(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/**
 * Closes the routes of these names in a stack's midst, also under a cover. What lies between and above them stays, but a
 * stack that held nothing else closes with them.
 */
export function closeRoutes(names: readonly RouteName[]): void {
  if (navigationRef.isReady()) closeWithin(navigationRef.getRootState(), names);
}

function closeWithin(navigator: OpenRoute['state'], names: readonly string[]) {
  if (!isDrawn(navigator)) return;
  const routes = navigator.routes.filter((route) => !isEmptied(route, names));
  if (navigator.type === 'stack' && routes.length > 0 && routes.length < navigator.routes.length) {
    navigationRef.dispatch({
      ...CommonActions.reset({ ...navigator, routes, index: routes.length - 1 }),
      target: navigator.key,
    });
  }
  for (const route of routes) closeWithin(route.state, names);
}

function isEmptied({ name, state }: Pick<OpenRoute, 'name' | 'state'>, names: readonly string[]): boolean {
  return names.includes(name) || (state?.type === 'stack' && state.routes.every((route) => isEmptied(route, names)));
}

/** Closes a stack with all its screens, whichever of them shows: `closeStack('LoginStack')`. */
export function closeStack(name: RouteName): void {
  if (!navigationRef.isReady()) return;
  for (const navigator of shownNavigators().reverse()) {
    const route = navigator.routes.findLast((candidate) => candidate.name === name);
    if (route) {
      navigationRef.dispatch({ ...CommonActions.goBack(), source: route.key, target: navigator.key });
      return;
    }
  }
}
