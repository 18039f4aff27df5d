import { useLocale } from '@/core/locale';
import type { JourneyDay } from '@/data/http';
import { getDayLabel } from '../blocks/itineraryMeasures';
import { DayMarker } from './DayMarker';
import { ButtonWrapper, DayInfo, DaySectionWrapper, DayTitle, ShowMoreButton, SummaryText } from './daySection.styles';
import { JourneyDailyInfo } from './JourneyDailyInfo';

type DaySimpleSectionProps = {
  dailyData: JourneyDay;
  /** From 0. */
  index: number;
  daysLength: number;
  /** Gives the press handler of a day. */
  handleOpenDailyInformation?: (index: number) => () => void;
};

/** One day of an itinerary in short. */
export function DaySimpleSection({ dailyData, index, daysLength, handleOpenDailyInformation }: DaySimpleSectionProps) {
  const { t } = useLocale();
  return (
    <DaySectionWrapper testID={`itinerary-day-${index + 1}`}>
      <DayMarker index={index} daysLength={daysLength} />
      <DayInfo>
        <DayTitle>{getDayLabel(index)}</DayTitle>
        {!!dailyData.summary && <SummaryText>{dailyData.summary}</SummaryText>}
        <JourneyDailyInfo dailyData={dailyData} numberOfLines={1} />
        <ButtonWrapper>
          <ShowMoreButton testID={`itinerary-more-${index + 1}`} onPress={handleOpenDailyInformation?.(index)}>
            {t('view_git_block_inblock_itinerary_check')}
          </ShowMoreButton>
        </ButtonWrapper>
      </DayInfo>
    </DaySectionWrapper>
  );
}
