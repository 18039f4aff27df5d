import { hide, onBlankPress, onRecoveryPress, sendHeld, show, undoNoticeStore } from './undoNotice';

let calls: string[];

const remove = (name: string) =>
  show({ title: name, backBtn: () => calls.push(`undo ${name}`), onRemove: () => calls.push(`send ${name}`) });
const undo = (name: string) => onRecoveryPress({ backBtn: () => calls.push(`undo ${name}`) });
const leaveScreen = (name: string) => onBlankPress({ onRemove: () => calls.push(`send ${name}`) });

beforeEach(() => {
  jest.useFakeTimers();
  calls = [];
});
afterEach(() => {
  jest.runAllTimers();
});

test.each<[string, [atMs: number, act: () => void][], string[]]>([
  ['sent when the time is over', [], ['send A']],
  ['not sent once it was undone', [[3000, () => undo('A')]], ['undo A']],
  ['sent at once when another removal follows', [[2000, () => remove('B')]], ['send A', 'send B']],
  ['sent at once when the list is left', [[2000, () => leaveScreen('A')]], ['send A']],
  ['sent at once when the app is left', [[2000, sendHeld]], ['send A']],
  ['not sent again by a removal that follows while the bar fades', [[7200, () => remove('B')]], ['send A', 'send B']],
  ['not sent again when the list is left while the bar fades', [[7200, () => leaveScreen('A')]], ['send A']],
  ['not to be undone while the bar fades', [[7200, () => undo('A')]], ['send A']],
  ['still sent when the bar was hidden', [[1000, hide]], ['send A']],
])('a removal is %s', (_, steps, expected) => {
  remove('A');
  let now = 0;
  for (const [atMs, act] of steps) {
    jest.advanceTimersByTime(atMs - now);
    now = atMs;
    act();
  }
  jest.runAllTimers();
  expect(calls).toEqual(expected);
  expect(undoNoticeStore.get()).toBeNull();
});

test('a notice without an undo only stays for a moment', () => {
  show({ title: 'Welcome back', onRemove: () => calls.push('over') });
  jest.advanceTimersByTime(1850);
  expect(calls).toEqual(['over']);
  jest.advanceTimersByTime(500);
  expect(undoNoticeStore.get()).toBeNull();
});
