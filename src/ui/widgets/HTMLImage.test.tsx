import { fireEvent, render, screen } from '@testing-library/react-native';

import { HTMLImage } from './HTMLImage';

test('a picture keeps its first proportions when a phone decodes it anew for its place', async () => {
  await render(<HTMLImage uri="https://example.test/a.jpg" alt="A" />);
  for (const height of [598, 597]) {
    await fireEvent(screen.getByLabelText('A'), 'load', { nativeEvent: { source: { width: 996, height } } });
  }
  expect(screen.getByLabelText('A')).toHaveStyle({ aspectRatio: 996 / 598 });
});
