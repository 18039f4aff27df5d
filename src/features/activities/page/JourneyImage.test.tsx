import { fireEvent, render, screen } from '@testing-library/react-native';

import { JourneyImage } from './JourneyImage';

jest.mock('expo-image', () => ({ Image: 'Image' }));

test('a picture that a phone loads again for its new height reports its end once', async () => {
  const onLoadEnd = jest.fn();
  await render(<JourneyImage photoUrl="day-1/{size}.jpg" onLoadEnd={onLoadEnd} />);
  const load = () => fireEvent(screen.getByTestId('journey-image'), 'load', { source: { width: 800, height: 400 } });

  await load();
  expect(screen.getByTestId('journey-image')).toHaveStyle({ aspectRatio: 2 });
  await load();
  expect(onLoadEnd).toHaveBeenCalledTimes(1);
});
