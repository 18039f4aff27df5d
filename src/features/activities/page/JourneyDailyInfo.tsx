import { useLocale } from '@/core/locale';
import type { JourneyDay } from '@/data/http';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Group, Line, Lines, Panel } from './JourneyDailyInfo.styles';

type JourneyDailyInfoProps = {
  dailyData?: JourneyDay;
  /** Each text is cut after so many lines. */
  numberOfLines?: number;
};

/** The meals of a day and where the night is spent. */
export function JourneyDailyInfo({ dailyData = {}, numberOfLines }: JourneyDailyInfoProps) {
  const { t } = useLocale();
  const { breakfast, lunch, dinner, accommodation } = dailyData;
  const meals = [
    !!breakfast && t('view_git_block_inblock_itinerary_breakfast') + breakfast,
    !!lunch && t('view_git_block_inblock_itinerary_lunch') + lunch,
    !!dinner && t('view_git_block_inblock_itinerary_dinner') + dinner,
  ].filter((line) => line !== false);
  const groups = [
    { icon: 'breakfast', lines: meals },
    { icon: 'building', lines: accommodation ? [accommodation] : [] },
  ].filter(({ lines }) => lines.length > 0);

  if (groups.length === 0) return null;
  return (
    <Panel testID="journey-daily-info">
      {groups.map(({ icon, lines }) => (
        <Group key={icon}>
          <Icon type="solid" name={icon} size={20} color={colors.neutral[6]} gapWidth={8} />
          <Lines>
            {lines.map((line) => (
              <Line key={line} numberOfLines={numberOfLines}>
                {line}
              </Line>
            ))}
          </Lines>
        </Group>
      ))}
    </Panel>
  );
}
