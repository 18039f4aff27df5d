import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { useAppLoading } from '@/data/useAppLoading';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Float, Label, Pill } from './MapButton.styles';

/** Floats over the list and shows the same search on a map. */
export function MapButton() {
  const { t } = useLocale();
  const appLoading = useAppLoading();
  const isMapEnabled = useAppSelector(({ app }) => app.config?.MAP_LIST_ENABLE ?? true);
  if (isMapEnabled !== true) return null;

  function openMap() {
    // The map takes the overlay away when it has loaded.
    appLoading.handOver();
    navigate(ROUTE_NAME_MAP.MAP_LIST);
  }

  return (
    <Float pointerEvents="box-none">
      <Pill accessibilityRole="button" testID="map-button" onPress={openMap}>
        <Label>{t('list.map_title')}</Label>
      </Pill>
    </Float>
  );
}
