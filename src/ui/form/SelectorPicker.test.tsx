import { fireEvent, render, screen } from '@testing-library/react-native';

import { SelectorPicker } from './SelectorPicker';

const events: string[] = [];

const picker = (options: string[]) => (
  <SelectorPicker
    testID="traveller"
    value="b"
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
