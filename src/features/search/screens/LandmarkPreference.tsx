import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { type LandmarkPreference as Landmarks, setLandmarkPreference } from '@/data/store/search';
import { useDeed, useScreen } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { BottomBar, Page, Screen } from '../blocks/filterScreen.styles';
import { CheckboxItem } from '../filters/CheckboxItem';

const tick = (landmarks: Landmarks, isTicked: (code: string, isTickedNow: boolean) => boolean) =>
  Object.fromEntries(
    Object.entries(landmarks).map(([key, landmark]) => [
      key,
      { ...landmark, checked: isTicked(landmark.code, landmark.checked) },
    ]),
  ) as Landmarks;

/** Which kinds of places the map of stays names. */
export function LandmarkPreference() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const committed = useAppSelector((state) => state.search.landmarkPreference);
  const [landmarks, setLandmarks] = useState(committed);

  const [handleSubmit] = useDeed(() => {
    dispatch(setLandmarkPreference(landmarks));
    const ticked = Object.values(landmarks).filter(({ checked }) => checked);
    ZuRivivere.logEvent('map_click_landmark_changed', {
      group: ticked.map(({ trackingValue }) => trackingValue).join(','),
    });
    screen.close();
  });

  return (
    <Screen>
      <Page>
        {Object.values(landmarks).map(({ code, key, checked }) => (
          <CheckboxItem
            key={code}
            name={code}
            label={t(key)}
            checked={checked}
            onPress={(pressed, _, isTicked) =>
              setLandmarks(tick(landmarks, (other, isTickedNow) => (other === pressed ? isTicked : isTickedNow)))
            }
          />
        ))}
      </Page>
      <BottomBar>
        <Button type="outline" testID="landmark-clear-btn" onPress={() => setLandmarks(tick(landmarks, () => false))}>
          {t('map.landmark_preference_cancel')}
        </Button>
        <Button testID="landmark-apply-btn" onPress={handleSubmit}>
          {t('list.filter.button.apply')}
        </Button>
      </BottomBar>
    </Screen>
  );
}
