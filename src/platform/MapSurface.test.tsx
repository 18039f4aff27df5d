import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { MapSurface, type MapSurfaceHandle } from './MapSurface';

const mockCommand = jest.fn();
jest.mock('react-native-maps/src/specs/NativeAirMapsModule', () => ({ __esModule: true, default: {} }));
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  dispatchCommand: (_map: unknown, name: string, inputs: string[]) => mockCommand(name, JSON.parse(inputs[1]!)),
}));

const PLACES = [
  { latitude: 25.03, longitude: 121.5 },
  { latitude: 25.05, longitude: 121.57 },
];
const INSETS = { top: 80, right: 32, bottom: 224, left: 32 };

test.each([
  ['clear of what lies over the map', 600, INSETS],
  ['on all of a map that is too low for that', 300, { top: 0, right: 0, bottom: 0, left: 0 }],
])('places are shown %s', async (_, height, expected) => {
  const map = createRef<MapSurfaceHandle>();
  const region = { ...PLACES[0]!, latitudeDelta: 0.1, longitudeDelta: 0.1 };
  await render(<MapSurface ref={map} testID="map" region={region} />);
  await fireEvent(screen.getByTestId('map'), 'layout', { nativeEvent: { layout: { width: 390, height } } });
  map.current!.fitToCoordinates(PLACES, INSETS);
  expect(mockCommand).toHaveBeenLastCalledWith('fitToCoordinates', expected);
});
