import { useLocale } from '@/core/locale';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setAppLoading } from '@/data/store/app';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Float, Label, Pill } from './MapButton.styles';

/** Floats over the list and shows the same search on a map. */
export function MapButton() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const isMapEnabled = useAppSelector(({ app }) => app.config?.MAP_LIST_ENABLE ?? true);
  if (isMapEnabled !== true) return null;

  function openMap() {
    // The map takes the overlay away when it has loaded.
    dispatch(setAppLoading(true));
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
