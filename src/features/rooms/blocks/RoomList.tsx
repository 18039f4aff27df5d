import { useLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import { useBnb } from '@/data/queries/useBnb';
import { useBnbRooms } from '@/data/queries/useBnbRooms';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { Block, BlockTitle } from '@/ui/widgets/detailPage';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { orderRooms } from '../orderRooms';
import { LodgingVoucherExchange } from '../plan/LodgingVoucherExchange';
import { RoomItem } from '../RoomItem';
import { UnavailableRoomList } from '../UnavailableRoomList';
import type { RoomListProps } from './RoomList.types';

/** The rooms of the stay page, each with its rate plans. */
export function RoomList({ lodgingVoucher, onDatePress, ...stay }: RoomListProps) {
  const { t } = useLocale();
  const { bnbId, bnbType, checkinDate, checkOutDate, isFromFavorite, isFromProperty } = stay;
  const { isPending: isStayPending } = useBnb({ bnbId, isFromProperty });
  const { rooms, isFetching, isLoadingError, refetch, rtxSessionId } = useBnbRooms({
    bnbId,
    isFromFavorite,
    isFromProperty,
    isTHSRHoliday: bnbType === BNB_TYPE.THSR_BNB,
  });

  // The rooms are asked for once the stay has arrived; until then nobody knows that there are none.
  const isLoading = isFetching || isStayPending;
  const currentRooms = isLoading ? [] : orderRooms(rooms);

  return (
    <>
      <Block>
        <BlockTitle style={{ marginBottom: 0 }}>{t('view.tag.title.room_type')}</BlockTitle>
      </Block>
      {!!lodgingVoucher?.exchangeTerms && <LodgingVoucherExchange term={lodgingVoucher.exchangeTerms} />}
      {!!isLoading && <DotLoading containerStyle={{ paddingVertical: 16 }} />}
      {!isLoading && isLoadingError && (
        <Block>
          <NoResultPage
            image={require('../../../../assets/images/error.png')}
            title={t('error_msg.title.unknown_error')}
            subtitle={t('error_msg.desc.return_to_the_correct_page')}
            onPress={refetch}
          />
        </Block>
      )}
      {!isLoading && !isLoadingError && currentRooms.length === 0 && (
        <UnavailableRoomList timeNotProvided={!checkinDate || !checkOutDate} onDatePress={onDatePress} />
      )}
      {currentRooms.map((room, index) => (
        <RoomItem
          key={room.id}
          {...stay}
          room={room}
          rtxSessionId={rtxSessionId}
          hasDivider={index < currentRooms.length - 1}
        />
      ))}
    </>
  );
}
