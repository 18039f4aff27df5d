import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { NumberPicker } from './NumberPicker';

function Rooms() {
  const [count, setCount] = useState(2);
  return (
    <>
      <NumberPicker
        testID="rooms"
        labelTitle="Rooms"
        value={count}
        minValue={1}
        maxValue={9}
        onChange={setCount}
        allowTyping
      />
      <Text testID="booked">{count}</Text>
    </>
  );
}

test.each([
  ['within the bounds', '5', '5', '5'],
  ['on a Persian keyboard', '۵', '5', '5'],
  ['above the highest', '99', '9', '9'],
  ['below the lowest', '0', '2', '1'],
  ['nothing at all', '', '2', '1'],
])('a typed count %s is booked as it is shown', async (_, typed, atOnce, expected) => {
  await render(<Rooms />);
  const box = screen.getByTestId('rooms-input');
  await fireEvent.changeText(box, typed);
  expect(screen.getByTestId('booked')).toHaveTextContent(atOnce);

  await fireEvent(box, 'endEditing');
  expect(screen.getByTestId('booked')).toHaveTextContent(expected);
  expect(box).toHaveProp('value', expected);
});
