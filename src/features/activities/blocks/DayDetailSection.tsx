/*
 * Lays out a single day of an itinerary: the marker beside it, then its label, photo, summary,
 * daily details and description. Photo and summary are left out when empty.
 */
import type { LayoutChangeEvent } from 'react-native';

import type { JourneyDay } from '@/data/http';
import { DayImage } from '../page/DayImage';
import { DayMarker } from '../page/DayMarker';
import { DayInfo, DaySectionWrapper, DayTitle, DescriptionText, SummaryText } from '../page/daySection.styles';
import { JourneyDailyInfo } from '../page/JourneyDailyInfo';
import { getDayLabel } from './itineraryMeasures';

type DayDetailSectionProps = {
  dailyData: JourneyDay;
  /** From 0. */
  index: number;
  /** Of the whole itinerary. */
  daysLength: number;
  /**
   * Handed to DayImage alone, so a day without a photo never calls it. Don't wait for one call per
   * day.
   */
  imageOnLoadEnd?: () => void;
  /**
   * Sits on the outermost wrapper, so the measured height covers the whole day, marker included.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** One day of an itinerary with all there is to say about it. */
export function DayDetailSection({ dailyData, index, daysLength, imageOnLoadEnd, onLayout }: DayDetailSectionProps) {
  return (
    <DaySectionWrapper testID={`itinerary-day-${index + 1}`} onLayout={onLayout}>
      <DayMarker index={index} daysLength={daysLength} />
      <DayInfo>
        <DayTitle>{getDayLabel(index)}</DayTitle>
        {!!dailyData.photoUrl && <DayImage dailyData={dailyData} onLoadEnd={imageOnLoadEnd} />}
        {!!dailyData.summary && <SummaryText>{dailyData.summary}</SummaryText>}
        <JourneyDailyInfo dailyData={dailyData} />
        <DescriptionText>{dailyData.description}</DescriptionText>
      </DayInfo>
    </DaySectionWrapper>
  );
}
