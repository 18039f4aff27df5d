import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { getFormatDate } from '@/core/time';
import { regionSettings } from '@/platform/regionSettings';
import { SelectorPicker } from './SelectorPicker';

const mockCommand = jest.fn();
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  dispatchCommand: (...command: unknown[]) => mockCommand(...command),
}));

// The preset's own drops its contents at once; an iPhone's keeps them until it is gone.
jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('react-native/Libraries/Modal/Modal'));

const events: string[] = [];

const picker = (options: string[], value = 'b') => (
  <SelectorPicker
    testID="traveller"
    value={value}
    options={options}
    onPress={() => events.push('press')}
    onBlur={() => events.push('blur')}
    onChange={(option) => events.push(`change ${option}`)}
  />
);

beforeEach(() => {
  events.length = 0;
});

test('a wheel tells that it closes before it tells the choice', async () => {
  await render(picker(['a', 'b', 'c']));
  await fireEvent.press(screen.getByTestId('traveller'));
  await fireEvent.press(screen.getByText('global.button.confirm'));
  expect(events).toEqual(['press', 'blur', 'change b']);
});

test('a wheel whose selection is gone from the list reports the new one by itself', async () => {
  await render(picker(['a', 'b', 'c']));
  await screen.rerender(picker(['x', 'y']));
  expect(events).toEqual(['blur', 'change x']);
});

test('a box in which nothing was chosen stays empty when the first of its rows is gone', async () => {
  await render(picker(['a', 'b'], ''));
  await screen.rerender(picker(['b'], ''));
  expect(events).toEqual([]);
});

test('a box pressed right after its rows have changed opens', async () => {
  await render(picker(['a', 'b', 'c']));
  await screen.rerender(picker(['x', 'y']));
  await fireEvent.press(screen.getByTestId('traveller'));
  expect(screen.queryByText('global.button.confirm')).not.toBeNull();
});

test('a turned wheel is told nothing until its rows change, and its last place is chosen', async () => {
  await render(picker(['a', 'b', 'c']));
  await fireEvent.press(screen.getByTestId('traveller'));
  const [wheel] = screen.container.queryAll(({ type }) => type === 'RNCPicker');
  const told = wheel!.props;
  await fireEvent(wheel!, 'change', { nativeEvent: { newIndex: 2, newValue: 'c' } });
  expect(wheel!.props).toEqual(told);
  expect(mockCommand).not.toHaveBeenCalled();

  await screen.rerender(picker(['a', 'b', 'new', 'c']));
  expect(wheel!.props.selectedIndex).toBe(3);

  await fireEvent.press(screen.getByText('global.button.confirm'));
  expect(events).toEqual(['press', 'blur', 'change c']);
});

test.each([
  ['has a value', ['a', 'b', 'c'], 'b'],
  ['is empty', ['a', 'b', 'c'], ''],
  ['is empty, as its first row', ['', 'b', 'c'], ''],
])('a wheel confirmed while it turns gives the row where it stops to a box that %s', async (_, options, before) => {
  function Box() {
    const [value, setValue] = useState(before);
    return <SelectorPicker testID="bank" value={value} options={options} onChange={setValue} />;
  }
  await render(<Box />);
  await fireEvent.press(screen.getByTestId('bank'));
  const [wheel] = screen.container.queryAll(({ type }) => type === 'RNCPicker');
  await fireEvent.press(screen.getByText('global.button.confirm'));
  await fireEvent(wheel!, 'change', { nativeEvent: { newIndex: 2, newValue: 'c' } });
  expect(screen.getByTestId('bank-value')).toHaveTextContent('c');
});

test.each([
  ['Asia/Taipei', '1990-01-10T12:00+08:00', '1990-01-10'],
  ['Pacific/Auckland', '1970-01-10T12:00+12:00', '1970-01-10'],
])('a day chosen after a flight to %s is that of the phone’s clock', async (timeZone, chosen, expected) => {
  jest.spyOn(regionSettings, 'getTimeZone').mockReturnValueOnce(timeZone);
  const change = jest.fn();
  await render(<SelectorPicker isDatePicker testID="birth" onChange={change} />);
  await fireEvent.press(screen.getByTestId('birth'));
  const [wheel] = screen.container.queryAll(({ type }) => type === 'RNDateTimePicker');
  await fireEvent(wheel!, 'change', { nativeEvent: { timestamp: Date.parse(chosen) } });
  await fireEvent.press(screen.getByTestId('date-picker-confirm'));
  expect(getFormatDate(change.mock.calls[0][0], 'YYYY-MM-DD')).toBe(expected);
});

test('a date wheel confirmed while it turns gives the day where it stops', async () => {
  const change = jest.fn();
  await render(<SelectorPicker isDatePicker testID="birth" onChange={change} />);
  const turn = (day: string) => {
    const [wheel] = screen.container.queryAll(({ type }) => type === 'RNDateTimePicker');
    return fireEvent(wheel!, 'change', { nativeEvent: { timestamp: Date.parse(`${day}T12:00-05:00`) } });
  };
  const chosen = () => change.mock.calls.map(([date]) => getFormatDate(date, 'YYYY-MM-DD'));

  await fireEvent.press(screen.getByTestId('birth'));
  await turn('1990-01-09');
  await fireEvent.press(screen.getByTestId('date-picker-confirm'));
  await turn('1990-01-10');
  expect(chosen()).toEqual(['1990-01-09', '1990-01-10']);

  // Opened again before it has faded away, it waits for the next press.
  await fireEvent.press(screen.getByTestId('birth'));
  await turn('1990-01-11');
  await fireEvent.press(screen.getByTestId('date-picker-cancel'));
  await turn('1990-01-12');
  expect(chosen()).toEqual(['1990-01-09', '1990-01-10']);
});
