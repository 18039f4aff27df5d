/*
 * Draws the itinerary of a product: an optional introduction, then its days in order. Groups get
 * short days that can open a screen with the full itinerary, while other products get each day in
 * full right here.
 */
import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import type { ActivityRecord } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { DaySimpleSection } from '../page/DaySimpleSection';
import { JourneyImage } from '../page/JourneyImage';
import { DayDetailSection } from './DayDetailSection';
import { hasOverview } from './hasItinerary';
import { Description, Overview, Wrapper } from './ItinerarySection.styles';
import { getDayLabel } from './itineraryMeasures';
import { SectionTitle } from './SectionTitle';

type ItinerarySectionProps = {
  journey: NonNullable<ActivityRecord['journey']>;
  /** Tells each day in short, with a way to the whole. */
  isGroup?: boolean;
};

/** The itinerary on a product's page. */
export function ItinerarySection({ journey, isGroup = false }: ItinerarySectionProps) {
  const { t } = useLocale();
  // A journey without days gives an empty list, so the title still shows with no days below it.
  const { overview, daily = [] } = journey;
  // Both components are given the same props. DayDetailSection does not take
  // handleOpenDailyInformation, so it has an effect only for groups.
  const Day = isGroup ? DaySimpleSection : DayDetailSection;

  // Called with a day's index, this returns the handler for that day. The screen gets all days,
  // and the label of this one as its first tab.
  const handleOpenDailyInformation = (index: number) => () => {
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_GIT_ITINERARY_VIEW_MORE);
    navigate(ROUTE_NAME_MAP.DAILY_INFORMATION, {
      title: t('view_git_block_inblock_itinerary_title'),
      initialTab: getDayLabel(index),
      daily,
    });
  };

  return (
    <Wrapper testID="itinerary-section">
      <SectionTitle>{t('view.activity.tag.title_itinerary')}</SectionTitle>
      {!!overview && hasOverview(journey) && (
        <Overview>
          {!!overview.photoUrl && <JourneyImage photoUrl={overview.photoUrl} />}
          <Description>{overview.description}</Description>
        </Overview>
      )}
      {daily.map((day, index) => (
        <Day
          key={index}
          index={index}
          daysLength={daily.length}
          dailyData={day}
          handleOpenDailyInformation={handleOpenDailyInformation}
        />
      ))}
    </Wrapper>
  );
}
