/*
 * Tests how navigate, switchTo and the closing functions change the tree of open routes in the
 * real RootStack. One mock takes the place of every screen, so the navigators run but no screen
 * code does. A test takes its steps through act and compares the tree, written as a text by
 * `open`, with the one expected; parameters are read from the current route or from the text the
 * mock shows. The store and the query client are the app's shared ones and are not reset between
 * tests, while the navigation container is rendered anew for each.
 */
import { NavigationContainer, type NavigationState, type PartialState, useRoute } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { beginCheckout, endOpenPayment } from '@/data/beginCheckout';
import { queryClient } from '@/data/queryClient';
import { store } from '@/data/store';
import { receiveCreateOrder } from '@/data/store/order';
import {
  closeRoutes,
  closeStack,
  closeTopScreen,
  navigate,
  navigationRef,
  ROUTE_NAME_MAP,
  type RouteName,
  switchTo,
} from '@/navigation';
import { RootStack } from './RootStack';

/** Shows what it was opened with. */
function MockScreen() {
  // JSON.stringify leaves functions out, so a handler passed as a parameter does not show in this
  // text.
  const { name, params } = useRoute();
  return <Text testID={name}>{JSON.stringify(params)}</Text>;
}
// The Proxy answers any key with a loader that returns MockScreen, so a new entry in SCREENS needs
// no change here. Jest lifts this call above the imports and lets the factory name an outer
// variable only if it begins with "mock", in upper or lower case.
jest.mock('./screens', () => ({ SCREENS: new Proxy({}, { get: () => () => MockScreen }) }));

type State = NavigationState | PartialState<NavigationState> | undefined;

/** The open routes as a text: "AppStack(TabStack(IndexStack) MainStack(BnbList Bnb))". */
function open(state: State = navigationRef.getRootState()): string {
  // Before the container has a state, the text is empty.
  if (!state) return '';
  // A tab navigator holds a route for each tab, so only the one in front counts as open. In a
  // stack every route does, the lowest first. A partial state may lack its index; its first tab is
  // taken then.
  const routes = state.type === 'tab' ? [state.routes[state.index ?? 0]!] : state.routes;
  return routes.map((route) => (route.state ? `${route.name}(${open(route.state)})` : route.name)).join(' ');
}

/**
 * The part of the tree that stays below whatever is opened from the home tab.
 */
const HOME = 'TabStack(IndexStack(Index))';

// Handlers do travel as parameters here, and one tab does share its screen's name.
jest.spyOn(console, 'warn').mockImplementation();

// A fresh container for each test puts the tree back to its start, so no test has to close what it
// opened.
beforeEach(async () => {
  await render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <RootStack />
        </NavigationContainer>
      </Provider>
    </QueryClientProvider>,
  );
});

type Step = () => void;
/**
 * Returns a step and does not navigate itself: the table is built before beforeEach has rendered a
 * container.
 */
const stay = (bnbId: string) => () => navigate('MainStack', { screen: 'Bnb', params: { bnbId } });

// A row is a title, the steps and the tree expected after the last of them. In the first, Check
// closes from between Bnb and Activity, and the picker above them stays. In "another stay from a
// checkout, and a third from there", three stays leave two Bnb routes, one below Check and one
// above it: the second stay may not close the checkout, and the third adds no further route. After
// switchTo, though, Check is gone and one Bnb is left.
test.each<[string, Step[], string]>([
  [
    'a checkout that ends below another product',
    [
      stay('1'),
      () => navigate('MainStack', { screen: 'Check', params: { criteria: {} } }),
      () => navigate('MainStack', { screen: 'Activity', params: {} }),
      () => navigate('SearchStack', { screen: 'DatePicker' }),
      () => closeRoutes(['Check']),
    ],
    `AppStack(${HOME} MainStack(Bnb Activity)) SearchStack(DatePicker)`,
  ],
  [
    "a payment that was its stack's only screen",
    [
      () => navigate('MainStack', { screen: 'Payment', params: {} }),
      () => navigate('OrderStack'),
      () => navigate('BalancePayment', { orderId: 'T1' }),
      () => closeRoutes(['Payment', 'BalancePayment']),
    ],
    `AppStack(${HOME} OrderStack(OrderList))`,
  ],
  [
    'a stay that is booked from the payment of rail tickets',
    [
      () => navigate('MainStack', { screen: 'THSRUpsellingCheck', params: {} as never }),
      () => navigate('Payment', {}),
      stay('1'),
      () => beginCheckout({ isActivity: false, isGroup: false, isCruise: false, isTHSRHoliday: false }),
    ],
    `AppStack(${HOME} MainStack(Bnb))`,
  ],
  [
    'a half-filled checkout when another order is paid, after one that cost nothing',
    [
      () => store.dispatch(receiveCreateOrder({ data: { orderId: 'T1', finalPayment: 0, paymentToken: 't' } })),
      stay('1'),
      () => navigate('Check', { criteria: {} }),
      endOpenPayment,
    ],
    `AppStack(${HOME} MainStack(Bnb Check))`,
  ],
  [
    'a checkout that has made its order, when another order is paid',
    [stay('1'), () => navigate('Check', { criteria: {} }), () => navigate('Payment', {}), endOpenPayment],
    `AppStack(${HOME} MainStack(Bnb))`,
  ],
  ['a screen inside another stack', [stay('1')], `AppStack(${HOME} MainStack(Bnb))`],
  [
    'a stay link while a picker is open',
    [() => navigate('SearchStack', { screen: 'DatePicker' }), stay('1')],
    `AppStack(${HOME} MainStack(Bnb))`,
  ],
  [
    'a second search from the list itself',
    [
      () => navigate('MainStack', { screen: 'BnbList' }),
      stay('1'),
      () => navigate('SearchStack', { screen: 'KeywordPicker' }),
      () =>
        navigate('AppStack', {
          screen: 'MainStack',
          params: { screen: 'BnbList', params: { cityIdentifier: 'tainan' } },
        }),
    ],
    `AppStack(${HOME} MainStack(BnbList))`,
  ],
  ['home by its bare tab name', [stay('1'), () => navigate('IndexStack')], `AppStack(${HOME})`],
  [
    'a tab from a stack above the tabs',
    [
      () => navigate('OrderStack', { screen: 'OrderCancel', params: { orderId: 'T1' } }),
      () => navigate('Order', { screen: 'OrderList' }),
    ],
    'AppStack(TabStack(Order(OrderList)))',
  ],
  [
    'the menu by its bare name',
    [() => navigate('LoginStack'), () => navigate('Menu')],
    'AppStack(TabStack(MemberStack(Menu)))',
  ],
  [
    'the order summary from the checkout',
    [() => navigate('Check', { criteria: {} }), () => navigate('OrderDetail')],
    `AppStack(${HOME} MainStack(Check) OrderDetail)`,
  ],
  [
    "the member's order from the order stack",
    [() => navigate('OrderStack'), () => navigate('OrderDetail')],
    `AppStack(${HOME} OrderStack(OrderList OrderDetail))`,
  ],
  [
    'a popover over a picker',
    [() => navigate('CruiseSearchStack', { screen: 'DatePicker' }), () => navigate('Popover', {} as never)],
    `AppStack(${HOME}) CruiseSearchStack(DatePicker Popover)`,
  ],
  [
    'the login inside the More tab',
    [() => navigate('MemberStack'), () => navigate('LoginStack')],
    'AppStack(TabStack(MemberStack(Menu LoginStack(Login))))',
  ],
  [
    'another stay from a checkout, and a third from there',
    [stay('1'), () => navigate('Check', { criteria: {} }), stay('2'), stay('3')],
    `AppStack(${HOME} MainStack(Bnb Check Bnb))`,
  ],
  [
    "another stay from a checkout's terms",
    [stay('1'), () => navigate('Check', { criteria: {} }), () => navigate('AboutStack'), stay('2')],
    `AppStack(${HOME} MainStack(Bnb Check Bnb))`,
  ],
  [
    'another order from the payment of an add-on',
    [
      () => navigate('OrderStack'),
      () => navigate('MainStack', { screen: 'Payment', params: {} }),
      () => navigate('OrderStack', { screen: 'OrderDetail', params: { orderId: 'T1' } } as never),
    ],
    `AppStack(${HOME} OrderStack(OrderList) MainStack(Payment) OrderStack(OrderDetail))`,
  ],
  [
    'another order from the payment of a balance, and the balance of that one',
    [
      () => navigate('OrderStack'),
      () => navigate('OrderDetail', { orderId: 'T1' } as never),
      () => navigate('BalancePayment', { orderId: 'T1' }),
      () => navigate('OrderStack', { screen: 'OrderDetail', params: { orderId: 'T2' } } as never),
      endOpenPayment,
      () => navigate('BalancePayment', { orderId: 'T2' }),
    ],
    `AppStack(${HOME} OrderStack(OrderList OrderDetail OrderDetail BalancePayment))`,
  ],
  [
    'the stay of a checkout from there',
    [stay('1'), () => navigate('Check', { criteria: {} }), () => switchTo('Bnb', { bnbId: '1' })],
    `AppStack(${HOME} MainStack(Bnb))`,
  ],
  ['home from a payment', [() => navigate('Payment', {}), () => navigate('Index')], `AppStack(${HOME})`],
])('%s', async (_, steps, expected) => {
  // One act for each step lets the navigators draw before the next, as they would between two
  // taps.
  for (const step of steps) await act(step);
  // The whole text must match, so a route left over or out of order fails as well as one that is
  // missing.
  expect(open()).toBe(expected);
});

// The steps of the two checkouts stand in stacks of their own screens.
const STEPS: RouteName[] = [
  'PersonalInfo',
  'CheckinInfo',
  'THSRUpsellingCheckContactInfo',
  'THSRUpsellingCheckBookingInfo',
  'THSRUpsellingCouponsModal',
];

test('every route opens by its bare name', async () => {
  // Names are gathered rather than checked one by one, so a failure lists all the routes that did
  // not open.
  const missing = [];
  // The container stays the same throughout the loop, so each route is opened from wherever the
  // one before has led, not from home.
  for (const name of Object.values(ROUTE_NAME_MAP).filter((route) => !STEPS.includes(route))) {
    await act(() => navigate(name, {} as never));
    // Compares whole names: a plain search of the text for "Bnb" would also be met by "BnbList".
    if (
      !open()
        .split(/[ ()]+/)
        .includes(name)
    )
      missing.push(name);
  }
  expect(missing).toEqual([]);
});

test('two navigations in one moment both count', async () => {
  // Starts in a stack above the tabs, so the first of the two calls below has something to close.
  await act(() => navigate('OrderStack', { screen: 'OrderCancel', params: { orderId: 'T1' } }));
  // Both calls run before anything is drawn again. The second must build on the state the first
  // has left, or OrderCancel would come back or the tab would stay on Index.
  await act(() => {
    navigate('IndexStack', { screen: 'Index' });
    navigate('Order', { screen: 'OrderList', params: { initialStatus: 'canceled' } });
  });
  expect(open()).toBe('AppStack(TabStack(Order(OrderList)))');
  // The tree shows only names; this checks that the second call's parameters arrived too.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ initialStatus: 'canceled' });
});

test('a screen that is open takes the new parameters in place of its own', async () => {
  await act(() =>
    navigate('MainStack', { screen: 'BnbList', params: { cityIdentifier: 'hualien', nextPage: 'Index' } }),
  );
  // Bnb and then CruiseIndex are opened after the list, so the last call has to find its way back
  // to it.
  await act(stay('1'));
  await act(() => navigate('CruiseIndex'));
  await act(() => navigate('BnbList', { cityIdentifier: 'tainan' }));
  expect(open()).toBe(`AppStack(${HOME} MainStack(BnbList))`);
  // nextPage is gone with the old parameters and not merged in. leaveList reads it, so a leftover
  // "Index" would send the new list's back button home.
  expect(screen.getByTestId('BnbList')).toHaveTextContent('{"cityIdentifier":"tainan"}');
});

test('the tabs of the login keep what the login was opened for, and it closes whole', async () => {
  // nextPage and orderId are given here only. The two switches below pass authHeader alone, so
  // finding both at the end shows that they were carried along.
  await act(() => navigate('LoginStack', { authHeader: true, nextPage: 'OrderDetail', orderId: 5 }));
  await act(() => switchTo('Register', { authHeader: true }));
  await act(() => switchTo('Login', { authHeader: true }));
  // Three screens have been in front, but one is open: a switch takes the place of the screen
  // before it.
  expect(open()).toBe(`AppStack(${HOME} LoginStack(Login))`);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ nextPage: 'OrderDetail', orderId: 5 });

  await act(() => switchTo('Register', { authHeader: true }));
  // Register is in front this time; the stack goes as a whole, whichever of its screens shows.
  await act(() => closeStack('LoginStack'));
  expect(open()).toBe(`AppStack(${HOME})`);
});

test('one step back from the first screen of a stack closes the stack', async () => {
  await act(stay('1'));
  // Bnb is the only route of MainStack, and a stack cannot be left empty, so MainStack closes with
  // it.
  await act(closeTopScreen);
  expect(open()).toBe(`AppStack(${HOME})`);
});

test('an order list opened for one status forgets it when its tab is left', async () => {
  await act(() => navigate('Order', { screen: 'OrderList', params: { initialStatus: 'canceled' } }));
  // Leaving the tab is what must drop the status. A tab's route stays in the navigator's state, so
  // its parameters could otherwise still be there on the return.
  await act(() => navigate('IndexStack'));
  await act(() => navigate('Order'));
  expect(open()).toBe('AppStack(TabStack(Order(OrderList)))');
  expect(navigationRef.getCurrentRoute()?.params).not.toHaveProperty('initialStatus');
});
