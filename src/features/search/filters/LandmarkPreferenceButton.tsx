/*
 * Draws the button that opens the landmark preferences, with up to two marks on it. The dot
 * follows the landmark choices in the store, while the "new" badge depends on an entry in device
 * storage, read once on mount and written at each press.
 */
import { useEffect, useState } from 'react';

import { saveToStorage } from '@/core/config';
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { plainStorage } from '@/platform/plainStorage';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Badge } from '@/ui/widgets/Badge';
import { Button, IconWrapper, NewBadgeBox, NotCompleteBadgeBox } from './LandmarkPreferenceButton.styles';

const IS_LANDMARK_PREFERENCE_TOUCHED = 'IS_LANDMARK_PREFERENCE_TOUCHED';

/** The way to the map's landmarks: marked as new until the first press, and dotted while some are hidden. */
export function LandmarkPreferenceButton() {
  const { t } = useLocale();
  const landmarks = useAppSelector((state) => state.search.landmarkPreference);
  // Starts as false, so the badge doesn't flash up before storage has answered; if the read fails,
  // it stays hidden.
  const [isNew, setIsNew] = useState(false);
  // One unchecked landmark is enough for the dot; with no landmarks at all, there is none.
  const isAnyHidden = Object.values(landmarks).some(({ checked }) => !checked);

  useEffect(() => {
    plainStorage
      .getItem(IS_LANDMARK_PREFERENCE_TOUCHED)
      .then((isTouched) => setIsNew(isTouched === null))
      .catch(() => undefined);
  }, []);

  function handlePress() {
    ZuRivivere.logEvent('map_click_landmark');
    navigate(ROUTE_NAME_MAP.LANDMARK_PREFERENCE);
    // Storage is read only on mount, so the state hides the badge now and the saved entry keeps it
    // hidden on later mounts. What counts is that the entry exists, not its value.
    setIsNew(false);
    saveToStorage(IS_LANDMARK_PREFERENCE_TOUCHED, true);
  }

  return (
    <Button
      testID="landmark-preference-btn"
      accessibilityRole="button"
      aria-label={t('map.landmark_preference_title')}
      onPress={handlePress}
    >
      <IconWrapper>
        <Icon name="settings" size={24} color={colors.primary[5]} gapWidth={0} />
        {!!isNew && (
          <NewBadgeBox>
            <Badge content={t('new_function')} level="danger" />
          </NewBadgeBox>
        )}
      </IconWrapper>
      {isAnyHidden && (
        <NotCompleteBadgeBox>
          <Badge content="" />
        </NotCompleteBadgeBox>
      )}
    </Button>
  );
}
