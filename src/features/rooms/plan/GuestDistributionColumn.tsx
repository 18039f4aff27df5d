import { View } from 'react-native';

import { useLocale } from '@/core/locale';
import type { THSRGuestRoom } from '@/core/utils';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { GuestCount, Guests, RoomTitle } from './THSRPlanCardFooter.styles';

export function getPeopleCountPerRoom(room: THSRGuestRoom) {
  return {
    adultCount: room.adultWithBed + room.additionalAdult,
    childCount: room.childWithBed + room.childNotOccupyBed + room.additionalChild,
  };
}

/** Who sleeps in which room of the selected plan. */
export function GuestDistributionColumn() {
  const { t } = useLocale();
  const rooms = useThsrCriteriaStore(({ criteria }) => criteria.thsrGuests);

  return (
    <Guests>
      {rooms.map((room, index) => {
        const { adultCount, childCount } = getPeopleCountPerRoom(room);
        return (
          <View key={index}>
            <RoomTitle>{t('view.block_THSR_room.count', { count: index + 1 })}</RoomTitle>
            <GuestCount>
              {childCount === 0
                ? t('view.block_THSR_guest.info_adult_only', { count: adultCount })
                : t('view.block_THSR_guest.info', { adultCount, childCount })}
            </GuestCount>
          </View>
        );
      })}
    </Guests>
  );
}
