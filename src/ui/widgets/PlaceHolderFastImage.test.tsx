import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { PlaceHolderFastImage } from './PlaceHolderFastImage';

jest.mock('expo-image', () => ({ Image: 'Image' }));

const FALLBACK = 7;
const picture = (uri: string) => <PlaceHolderFastImage testID="frame" source={{ uri }} defaultSource={FALLBACK} />;
const shown = () => screen.getByTestId('frame').children[0] as ReturnType<typeof screen.getByTestId>;

test('the fallback stands in for a broken picture until the address changes', async () => {
  await render(picture('a.jpg'));
  await fireEvent(shown(), 'error');
  expect(shown().props.source).toBe(FALLBACK);

  // The same address in a new record is still the broken picture.
  await screen.rerender(picture('a.jpg'));
  expect(shown().props.source).toBe(FALLBACK);

  await screen.rerender(picture('b.jpg'));
  expect(shown().props.source).toEqual({ uri: 'b.jpg' });
});

test('a picture that was lost with the line comes back with it', async () => {
  await render(picture('a.jpg'));
  await fireEvent(shown(), 'error');
  await act(async () => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  expect(shown().props.source).toEqual({ uri: 'a.jpg' });
});

test('an empty address, which reports no error, shows the fallback too', async () => {
  await render(picture(''));
  expect(shown().props.source).toBe(FALLBACK);
});

test('a picture of the app, which is a number on a phone, is drawn', async () => {
  await render(<PlaceHolderFastImage testID="frame" source={3} defaultSource={FALLBACK} />);
  expect(shown().props.source).toBe(3);
});
