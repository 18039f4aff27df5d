import { getScaleBarInfoFromZoomLevel } from './scaleBarInfo';

test.each([
  ['a street', 15, 25, 390, 92.3847907, '200m', 70.3972082, '500ft'],
  ['between two zooms', 15.5, 25, 390, 130.6518239, '200m', 99.5566867, '500ft'],
  ['the world', 1, 35, 390, 62.3866595, '2000km', 50.2007965, '1000mi'],
  ['nearer than the shortest step', 22, 0, 360, 267.9329766, '5m', 163.3319373, '10ft'],
])('the scale of %s', (_, zoom, latitude, width, meters, metric, feet, imperial) => {
  expect(getScaleBarInfoFromZoomLevel(zoom, latitude, width)).toEqual({
    scaleBarSizeInMeters: meters,
    scaleBarTextInMeters: metric,
    scaleBarSizeInFeet: feet,
    scaleBarTextInFeet: imperial,
  });
});
