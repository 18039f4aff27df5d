import { getFittingView, getWorldWidth, project, unproject } from './mercator';

test('a place finds its way to the flat world and back', () => {
  const taipei = { latitude: 25.033, longitude: 121.5654 };
  const { latitude, longitude } = unproject(project(taipei));
  expect(latitude).toBeCloseTo(taipei.latitude, 9);
  expect(longitude).toBeCloseTo(taipei.longitude, 9);
  // Where all square maps end.
  const corner = project({ latitude: 85.0511287798, longitude: -180 });
  expect(corner.x).toBe(0);
  expect(corner.y).toBeCloseTo(0, 9);
});

test('a fitting view shows all places clear of the insets, within the limits of the zoom', () => {
  const places = [
    { latitude: 25.1, longitude: 121.4 },
    { latitude: 25.0, longitude: 121.6 },
  ];
  const insets = { top: 80, right: 32, bottom: 200, left: 32 };
  const size = { width: 390, height: 700 };
  const view = getFittingView(places, size, [10, 20], insets);
  const onScreen = places.map((place) => {
    const { x, y } = project(place);
    const width = getWorldWidth(view.zoom);
    return { x: size.width / 2 + (x - view.x) * width, y: size.height / 2 + (y - view.y) * width };
  });
  expect(onScreen[0]!.x).toBeCloseTo(32, 6);
  expect(onScreen[1]!.x).toBeCloseTo(358, 6);
  expect((onScreen[0]!.y + onScreen[1]!.y) / 2).toBeCloseTo(80 + (700 - 280) / 2, 6);

  expect(getFittingView([places[0]!], size, [10, 20], insets).zoom).toBe(20);
});
