import { renderHook } from '@testing-library/react-native';
import { AccessibilityInfo, type HostInstance, type ScrollViewInstance } from 'react-native';

import { useFormErrorScroll } from './useFormErrorScroll';

const viewAt = (top: number, isConnected = true) =>
  ({ isConnected, getBoundingClientRect: () => ({ top }) }) as unknown as HostInstance;

const fieldOrder = ['email', 'guests.0.firstName', 'answers', 'terms'];

jest.useFakeTimers();

test.each([
  ['the first in the form’s order', { terms: 'x', email: 'x' }, 500],
  ['one found by a nested error', { guests: [{ firstName: { message: 'x' } }] }, 300],
  ['one found by a dotted path', { 'guests.0.firstName': 'x' }, 300],
  ['the topmost of those the order leaves out', { guests: [undefined, { firstName: 'x', lastName: 'x' }] }, 800],
  ['the next one when the first has left the screen', { passport: 'x', terms: 'x' }, 400],
  ['the first row of a list that the order names', { 'answers.1': 'x', terms: 'x' }, 600],
  ['nothing without an error', {}, undefined],
])('scrolls to %s, and takes the screen reader there', async (_, errors, top) => {
  const moveReader = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReset();
  const { result } = await renderHook(() => useFormErrorScroll());
  const scrollTo = jest.fn();
  // The form has been scrolled down by 100 before.
  const scrollView = { getInnerViewRef: () => viewAt(-100), scrollTo } as unknown as ScrollViewInstance;
  const views = {
    passport: viewAt(0, false),
    'guests.1.lastName': viewAt(900),
    'guests.1.firstName': viewAt(800),
    'answers.1': viewAt(600),
    terms: viewAt(400),
    email: viewAt(500),
    'guests.0.firstName': viewAt(300),
  };
  for (const [fieldName, view] of Object.entries(views)) result.current.registerFieldRef(fieldName, view);

  result.current.scrollToFirstError(errors, { current: scrollView }, { fieldOrder: ['passport', ...fieldOrder] });

  // The content starts 100 above the screen, and the field's label needs 48.
  expect(scrollTo.mock.calls).toEqual(top === undefined ? [] : [[{ y: top + 100 - 48, animated: true }]]);
  // A reader goes to no field that is still out of sight.
  expect(moveReader).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(moveReader.mock.calls.map(([view]) => view.getBoundingClientRect().top)).toEqual(
    top === undefined ? [] : [top],
  );
});
