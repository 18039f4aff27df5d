import type { RouteName } from './routeNames';

/**
 * What each route is opened with. An area adds its own routes beside its screens:
 *
 *   declare module '@/navigation/RouteParams' {
 *     interface RouteParams {
 *       FavoriteDetail: { cityId: number; title: string };
 *     }
 *   }
 *
 * A route without an entry takes any record.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it by declaration merging.
export interface RouteParams {}

// biome-ignore lint/suspicious/noExplicitAny: what an undeclared route takes is its own business.
type AnyParams = Record<string, any>;

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : AnyParams;

/** A stack or tab bar may be told the screen inside it, with that screen's own parameters, and so on inwards. */
export type NestedScreen = {
  [Screen in RouteName]: Partial<ParamsOf<Screen>> extends ParamsOf<Screen>
    ? { screen: Screen; params?: Destination<Screen> }
    : { screen: Screen; params: Destination<Screen> };
}[RouteName];

export type NavigatorName =
  | 'AppStack'
  | 'TabStack'
  | 'IndexStack'
  | 'MemberStack'
  | 'Order'
  | 'Favorite'
  | 'MainStack'
  | 'SettingStack'
  | 'AboutStack'
  | 'OrderStack'
  | 'ReviewStack'
  | 'FavoriteStack'
  | 'LoginStack'
  | 'ActivityViewPageStack'
  | 'SearchStack'
  | 'GroupSearchStack'
  | 'CruiseSearchStack';

export type Destination<Name extends RouteName> = Name extends NavigatorName
  ? NestedScreen | ({ screen?: undefined } & AnyParams)
  : ParamsOf<Name>;

export type NavigateArguments<Name extends RouteName> =
  Partial<ParamsOf<Name>> extends ParamsOf<Name> ? [params?: Destination<Name>] : [params: Destination<Name>];
