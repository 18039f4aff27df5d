/*
 * Shows a small outlined button that opens the itinerary screen and hands it the journey as a
 * route param, so the caller must already hold the journey.
 */
import { useLocale } from '@/core/locale';
import type { CruiseListItem } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { QuickViewPlace } from './CruiseCard.styles';

/**
 * The journey's type is taken from the list item, so it changes along with it. The prefix keeps
 * test ids apart when several cards are on screen.
 */
type QuickViewProps = { journey: CruiseListItem['journey']; testIDPrefix?: string };

/** The way to a cruise's itinerary. */
export function QuickView({ journey, testIDPrefix = 'cruise-card-itinerary' }: QuickViewProps) {
  const { t } = useLocale();
  return (
    <QuickViewPlace>
      <Button
        type="outline"
        size="small"
        icon={{ type: 'line', name: 'map', color: colors.primary[5] }}
        testID={`${testIDPrefix}-btn`}
        onPress={() =>
          navigate(ROUTE_NAME_MAP.APP_STACK, { screen: ROUTE_NAME_MAP.QUICK_VIEW_JOURNEY, params: { journey } })
        }
      >
        {t('cruise_list_card_itinerary_btn')}
      </Button>
    </QuickViewPlace>
  );
}
