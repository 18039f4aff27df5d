/*
 * Tests what screens do when something comes late or twice: a second close, a second press, an
 * answer or a failure that arrives under a cover. One Probe stands on all routes but Steps, which
 * holds a stack of its own, and writes what its hooks return into `drawn`, so that a test can act
 * as that screen from outside. Each test starts with Form over List, pushes more on top, and then
 * checks the open routes, the calls of a mock or the overlay flag in the store.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { create } from 'zustand';

import { store } from '@/data/store';
import { type AppLoading, useAppLoading } from '@/data/useAppLoading';
import { closeTopScreen, navigationRef, type OwnScreen, useDeed, useScreen, useWhenInFront } from '@/navigation';
import { guardScreen } from './ScreenGuard';

// Replaces the whole tracking module; whatever else is imported from it is undefined in these
// tests.
jest.mock('@/core/tracking', () => ({ ZuRivivere: { logError: jest.fn() } }));

type Name = 'List' | 'Form' | 'Step' | 'Picker';
type Drawn = { screen: OwnScreen; loading: AppLoading; press: () => Promise<void> };

/**
 * Filled as Probes draw and not emptied when a screen closes, so a test can still use the handles
 * of a closed one.
 */
const drawn = {} as Record<Name, Drawn>;
const note = (name: Name, parts: Drawn) => Object.assign(drawn, { [name]: parts });
const deed = jest.fn();
const onFailure = jest.fn();
/**
 * Lets a test change what open Probes see without navigating.
 */
const useFacts = create<{ failure?: string; broken?: Name }>(() => ({}));

function Probe({ route: { name } }: { route: { name: Name } }) {
  const { failure, broken } = useFacts();
  const [press] = useDeed(deed);
  note(name, { screen: useScreen(), loading: useAppLoading(), press });
  // Only Form listens; on the other routes the first argument is false.
  useWhenInFront(name === 'Form' && failure, onFailure);
  // Thrown after the hooks have run and the handles are noted, so a broken screen can still be
  // reached through `drawn`.
  if (broken === name) throw new Error('odd data');
  return null;
}

const Stack = createNativeStackNavigator<Record<Name | 'Steps', undefined>>();
const Steps = () => (
  <Stack.Navigator>
    <Stack.Screen name="Step" component={Probe} />
  </Stack.Navigator>
);

/**
 * Push adds a route even if one of that name is open. Inside Steps the inner stack does not know
 * Picker, so the outer one takes it and covers Steps as a whole.
 */
const push = (name: Name | 'Steps') => navigationRef.dispatch(StackActions.push(name));
/**
 * `void` drops what the action returns. Otherwise act would wait for a promise such as whenInFront
 * under a cover, which ends only with a later step.
 */
const step = (action: () => unknown) => act(async () => void action());
/**
 * Lists the outer stack only: an open Step shows as Steps.
 */
const openNames = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const isOverlayShown = () => store.getState().app.showLoading;

beforeEach(async () => {
  jest.clearAllMocks();
  // `true` replaces the state; a merge would keep the failure or the broken name of the test
  // before.
  useFacts.setState({}, true);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={guardScreen}>
        <Stack.Screen name="List" component={Probe} />
        <Stack.Screen name="Form" component={Probe} />
        <Stack.Screen name="Picker" component={Probe} />
        <Stack.Screen name="Steps" component={Steps} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await step(() => push('Form'));
});

// The columns are the routes pushed over Form, the screen that closes, and the outer routes left.
test.each<[string, (Name | 'Steps')[], Name, string[]]>([
  ['in front', ['Picker'], 'Picker', ['List', 'Form']],
  ['under a cover', ['Picker'], 'Form', ['List', 'Picker']],
  ['alone in its stack', ['Steps'], 'Step', ['List', 'Form']],
  ['alone in a covered stack', ['Steps', 'Picker'], 'Step', ['List', 'Form', 'Picker']],
])('a screen %s that is closed twice takes no other with it', async (_, opened, closed, left) => {
  for (const name of opened) await step(() => push(name));
  // Both closes come in one step. If each simply went one step back, the first row would lose Form
  // as well and leave only List.
  await step(() => [drawn[closed].screen.close(), drawn[closed].screen.close()]);
  expect(openNames()).toEqual(left);
});

test('a deed takes no press until it has ended, failed or not, and none under a cover', async () => {
  const request = Promise.withResolvers();
  deed.mockReturnValueOnce(request.promise);
  // The second press falls while the request is pending. The catch keeps a refusal that comes
  // through the first press from going unhandled.
  await step(() => [drawn.Form.press().catch(() => undefined), drawn.Form.press()]);
  expect(deed).toHaveBeenCalledTimes(1);

  await step(() => request.reject(new Error('refused')));
  // After the refusal a press counts again: the third one is the second call and opens Picker. The
  // fourth comes from the covered Form, so the count stays at 2.
  deed.mockImplementationOnce(() => push('Picker'));
  await step(drawn.Form.press);
  await step(drawn.Form.press);
  expect(deed).toHaveBeenCalledTimes(2);
});

test.each([
  ['goes on when the cover is gone', () => closeTopScreen(), true],
  ['ends when the screen closes', () => drawn.Form.screen.close(), false],
])('a late answer waits under a cover and %s', async (_, end, isInFront) => {
  const goOn = jest.fn();
  await step(() => push('Picker'));
  await step(() => drawn.Form.screen.whenInFront().then(goOn));
  expect(goOn).not.toHaveBeenCalled();
  await step(end);
  // One call in both cases: a closed screen's wait ends with false instead of hanging.
  expect(goOn.mock.calls).toEqual([[isInFront]]);
});

test('a failure under a cover is told on the return, and only once', async () => {
  await step(() => push('Picker'));
  await step(() => useFacts.setState({ failure: 'sold out' }));
  expect(onFailure).not.toHaveBeenCalled();
  // The failure stays in the store all along, so the second cover and return would tell it again
  // if each return did.
  for (const action of [closeTopScreen, () => push('Picker'), closeTopScreen]) await step(action);
  expect(onFailure.mock.calls).toEqual([['sold out']]);
});

test.each([
  ['lowers it', () => drawn.Step.loading.lower()],
  ['closes', () => closeTopScreen()],
  ['fails to draw', () => useFacts.setState({ broken: 'Step' })],
])('an overlay that was handed over stays until the new screen %s', async (_, end) => {
  // Keeps the error of the third row, where Step throws, out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  await step(() => [drawn.Form.loading.handOver(), push('Steps')]);
  // Form has given the overlay away, so its own lower must no longer take it down.
  await step(drawn.Form.loading.lower);
  expect(isOverlayShown()).toBe(true);
  await step(end);
  expect(isOverlayShown()).toBe(false);
});

test('an overlay waits with its covered screen, and a closed screen raises none', async () => {
  const shown = [];
  // Taken before Form closes, as the last step needs the handle of a closed screen.
  const { raise } = drawn.Form.loading;
  for (const action of [raise, () => push('Picker'), closeTopScreen, closeTopScreen, raise]) {
    await step(action);
    shown.push(isOverlayShown());
  }
  // In order: raised, covered by Picker, uncovered, Form closed, raised by the closed Form.
  expect(shown).toEqual([true, false, true, false, false]);
});
