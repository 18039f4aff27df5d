import { useState } from 'react';

import { VerticalDashedLine } from '@/ui/widgets/VerticalDashedLine';
import { CIRCLE_WIDTH, LINE_MARGIN, LINE_WIDTH } from '../blocks/itineraryMeasures';
import { Circle, DayDeco } from './daySection.styles';

const LINE_PLACE = { marginTop: LINE_MARGIN, marginLeft: 2 * LINE_MARGIN + LINE_WIDTH };

/** The circle beside a day, with a line down to the circle of the next one. */
export function DayMarker({ index, daysLength }: { index: number; daysLength: number }) {
  const [height, setHeight] = useState(0);
  const isLast = index >= daysLength - 1;
  return (
    <DayDeco onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Circle />
      {!isLast && <VerticalDashedLine height={height - CIRCLE_WIDTH - 2 * LINE_MARGIN} style={LINE_PLACE} />}
    </DayDeco>
  );
}
