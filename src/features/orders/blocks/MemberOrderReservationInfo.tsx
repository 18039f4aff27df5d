import { useLocale } from '@/core/locale';
import { formatTimeToHHmm } from '@/core/time';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import {
  CheckInColumn,
  CheckOutColumn,
  Columns,
  DateText,
  Line,
  LinkRow,
  LongArrowRightIcon,
  MiddleColumn,
  Time,
  Year,
} from '../detail/reservation.styles';
import { formatShortDay } from '../formatShortDay';
import type { ShownOrder } from './memberOrder';

/** From when to when a booking is, and for a stay from what time. */
export function MemberOrderReservationInfo({ data }: { data: ShownOrder }) {
  const locale = useLocale();
  const { t, formatDate } = locale;
  const { bnb, checkInDate, checkOutDate, checkOutHour, nights } = data;
  const isStay = !bnb.isActivity;
  const { startTime, endTime } = bnb.checkInInfo?.checkInTime ?? {};
  const start = formatTimeToHHmm(startTime) ?? '';
  const end = endTime === '00:00:00' ? '23:59' : formatTimeToHHmm(endTime);
  const checkInTimes = end ? `${start}~${end}` : start;
  const writeDay = (date: string) => `${formatShortDay(date, locale)}(${formatDate(date, 'dd')})`;

  return (
    <Order.Content testID="order-dates" style={{ paddingBottom: 0 }}>
      <Line />
      <Columns>
        <CheckInColumn>
          <Time>{t(isStay ? 'view.stay_check_in' : 'order.info.activity_wording.start')}</Time>
          <Year>{formatDate(checkInDate, 'YYYY')}</Year>
          <DateText testID="order-check-in-date">{writeDay(checkInDate)}</DateText>
          {!!isStay && <Time testID="order-check-in-time">{checkInTimes}</Time>}
        </CheckInColumn>
        {checkInDate !== checkOutDate && (
          <>
            <MiddleColumn>
              <LongArrowRightIcon />
              <Time>
                {`${nights} ${t(isStay ? 'index.wording.unit_nights' : 'check.block_guest.info_birth.day', { smart_count: nights })}`}
              </Time>
            </MiddleColumn>
            <CheckOutColumn>
              <Time>{t(isStay ? 'view.stay_check_out' : 'order.info.activity_wording.end')}</Time>
              <Year>{formatDate(checkOutDate, 'YYYY')}</Year>
              <DateText testID="order-check-out-date">{writeDay(checkOutDate)}</DateText>
              {!!isStay && <Time testID="order-check-out-time">{formatTimeToHHmm(checkOutHour)}</Time>}
            </CheckOutColumn>
          </>
        )}
      </Columns>
      {!!isStay && (
        <>
          <Line />
          <LinkRow
            testID="order-check-in-info"
            onPress={() => navigate(ROUTE_NAME_MAP.MEMBER_ORDER_RESERVATION_INFO_DETAIL, { data })}
          >
            <Order.SubTitle>{t('member.checkin_info')}</Order.SubTitle>
            <Order.ArrowRightIcon />
          </LinkRow>
        </>
      )}
    </Order.Content>
  );
}
