/*
 * Renders the header with `transparent` set and checks the root's background colour for three
 * pairings of platform and inputs.
 */
import { render, screen } from '@testing-library/react-native';

import { Header } from './Header';

let mockIsAndroid = false;
// A getter, unlike a copied value, lets each case change the platform after the modules are
// loaded.
jest.mock('@/core/config', () =>
  Object.defineProperty({ ...jest.requireActual('@/core/config') }, 'isAndroid', { get: () => mockIsAndroid }),
);

test.each([
  ['a sheet on Android', true, { isModal: true }, '#1EA1D6'],
  ['the property page on Android', true, { isFromProperty: true }, 'transparent'],
  ['a sheet on iOS', false, { isModal: true }, 'transparent'],
])('the band behind the status bar of %s', async (_, isAndroid, inputs, backgroundColor) => {
  mockIsAndroid = isAndroid;
  await render(<Header transparent onLeftButtonPressed={() => {}} {...inputs} />);
  expect(screen.root).toHaveStyle({ backgroundColor });
});
