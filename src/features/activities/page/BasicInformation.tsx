import { useLocale } from '@/core/locale';
import type { ActivityRecord } from '@/data/http';
import { DEPARTURE_ID_TO_NAME } from '@/data/rules/groupAndCruise';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Fact, Facts, FactText } from './Overview.styles';

type Airport = keyof typeof DEPARTURE_ID_TO_NAME;

/** How long a tour takes and where it starts. */
export function BasicInformation({ activity }: { activity: Pick<ActivityRecord, 'activityDays' | 'departure'> }) {
  const { t } = useLocale();
  const { activityDays = 1, departure } = activity;
  const airport = (DEPARTURE_ID_TO_NAME as Partial<typeof DEPARTURE_ID_TO_NAME>)[
    String(departure).toUpperCase() as Airport
  ];
  return (
    <Facts>
      <Fact>
        <Icon name="clock" size={20} color={colors.neutral[7]} gapWidth={8} />
        <FactText>{t('view_activity_group_days', { day: activityDays, night: activityDays - 1 })}</FactText>
      </Fact>
      {!!airport && (
        <Fact>
          <Icon name="map-marker" size={20} color={colors.neutral[7]} gapWidth={8} />
          <FactText>{t(airport) + t('view_activity_departure_title')}</FactText>
        </Fact>
      )}
    </Facts>
  );
}
