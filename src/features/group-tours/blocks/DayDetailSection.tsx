/*
 * Draws one itinerary day as a row: a marker beside the label, photo, summary, daily facts and
 * description. The index feeds the label, the marker and the test id, and the label doubles as the
 * key under which the day's position is reported to the parent. Photo and summary are left out
 * when they are empty, while the description is drawn regardless.
 */
import type { JourneyDay } from '@/data/http';
import type { BlockPosition } from '@/ui/widgets/detailPage';
import { DayImage } from './DayImage';
import { DayMarker } from './DayMarker';
import { DayInfo, DaySectionWrapper, DayTitle, DescriptionText, SummaryText } from './daySection.styles';
import { getDayLabel } from './itineraryMeasures';
import { JourneyDailyInfo } from './JourneyDailyInfo';

type DayDetailSectionProps = {
  dailyData: JourneyDay;
  /** From 0. */
  index: number;
  /** Of the whole itinerary. */
  daysLength: number;
  imageOnLoadEnd?: () => void;
  /** Tells at every layout where the day lies. */
  onLayout?: (position: BlockPosition) => void;
};

/** One day of an itinerary with all there is to say about it. */
export function DayDetailSection({ dailyData, index, daysLength, imageOnLoadEnd, onLayout }: DayDetailSectionProps) {
  const title = getDayLabel(index);
  return (
    <DaySectionWrapper
      testID={`itinerary-day-${index + 1}`}
      onLayout={({ nativeEvent: { layout } }) => {
        // Both numbers are truncated before they are added, so y 100.6 and height 50.7 give top
        // 100 and bottom 150, not 151.
        const top = Math.trunc(layout.y);
        onLayout?.({ key: title, top, bottom: top + Math.trunc(layout.height) });
      }}
    >
      <DayMarker index={index} daysLength={daysLength} />
      <DayInfo>
        <DayTitle>{title}</DayTitle>
        {!!dailyData.photoUrl && <DayImage dailyData={dailyData} onLoadEnd={imageOnLoadEnd} />}
        {!!dailyData.summary && <SummaryText>{dailyData.summary}</SummaryText>}
        <JourneyDailyInfo dailyData={dailyData} />
        <DescriptionText>{dailyData.description}</DescriptionText>
      </DayInfo>
    </DaySectionWrapper>
  );
}
