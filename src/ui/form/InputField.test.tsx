import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { InputField } from './InputField';

// Of Android's usual font, by the size of its letters, which guests can double.
const LINE_HEIGHT = 1.33;
const LARGEST_TEXT = 2;

// Android takes a box that is lower than its line for one to scroll, and then no finger on it moves the form.
test.each([
  ['alone', false],
  ['inside another control', true],
])('a field %s has room for its line', async (_, borderless) => {
  await render(<InputField testID="name" showErrorMessage={false} borderless={borderless} onChange={jest.fn()} />);
  const box = StyleSheet.flatten(screen.getByTestId('name').props.style);
  // Without a height of its own, the box grows with the line.
  const room = (box.height ?? Number.POSITIVE_INFINITY) - 2 * box.borderWidth - box.paddingTop - box.paddingBottom;
  expect(room).toBeGreaterThanOrEqual(LARGEST_TEXT * LINE_HEIGHT * box.fontSize);
});

test.each([
  ['a box for numbers', 'phone-pad', '+٩٧١ ۵۰', '+971 50'],
  ['a box for any text', undefined, 'خیابان ۵', 'خیابان ۵'],
] as const)('%s takes what an Arabic or Persian keyboard types', async (_, keyboardType, typed, expected) => {
  const change = jest.fn();
  await render(<InputField testID="box" showErrorMessage={false} keyboardType={keyboardType} onChange={change} />);
  await fireEvent.changeText(screen.getByTestId('box'), typed);
  expect(change).toHaveBeenCalledWith(expected);
});
