/*
 * Draws one line with a metric text and ticks above it and imperial ones below.
 * getScaleBarInfoFromZoomLevel gives the lengths and texts for the zoom, latitude and window
 * width, and the rest is placement.
 */
import { useWindowDimensions } from 'react-native';

import { HorizontalLine, LIMIT_SIZE, ScaleText, VerticalLine } from './ScaleBar.styles';
import { getScaleBarInfoFromZoomLevel } from './scaleBarInfo';

type ScaleBarProps = { zoom: number; latitude?: number; left?: number; bottom?: number };

/** How far a length on the map is, in metres and in feet. */
export function ScaleBar({ zoom, latitude = 48.81879736812265, left = 10, bottom = 42 }: ScaleBarProps) {
  const { width } = useWindowDimensions();
  const info = getScaleBarInfoFromZoomLevel(zoom, latitude, width);
  // The lengths are offsets from left: with left at 10, a length of 80 puts the end tick at 90.
  const metricEnd = left + info.scaleBarSizeInMeters;
  const imperialEnd = left + info.scaleBarSizeInFeet;
  return (
    <>
      <ScaleText $left={left + 3} $bottom={bottom + 1}>
        {info.scaleBarTextInMeters}
      </ScaleText>
      <ScaleText $left={left + 3} $bottom={bottom - 14}>
        {info.scaleBarTextInFeet}
      </ScaleText>
      <HorizontalLine testID="scale-bar" $left={left} $bottom={bottom} $length={info.scaleBarSizeInMeters} />
      <VerticalLine $left={left} $bottom={bottom} />
      <VerticalLine $left={metricEnd} $bottom={bottom} />
      <VerticalLine $left={left} $bottom={bottom - LIMIT_SIZE} />
      <VerticalLine $left={imperialEnd} $bottom={bottom - LIMIT_SIZE} />
    </>
  );
}
