/*
 * Shows the dates of a booking beside its length in nights or days. DateTimeRange derives one
 * cancelled flag from the status and hands it down, so that both dates, the arrow and the total
 * change their look together. DateTime draws each end of the range and reads the locale for
 * itself.
 */
import { useLocale } from '@/core/locale';
import { formatTimeToHHmm } from '@/core/time';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { formatShortDay } from '../formatShortDay';
import { Arrow, Large, Moment, Range, Schedule, ScheduleRow, Small, Total, VerticalLine } from './schedule.styles';

type DateTimeRangeProps = {
  orderStatus: string;
  startDate: string;
  startTime?: string;
  endDate: string;
  endTime?: string;
  nights: number;
  /**
   * Changes only the unit after the count, days instead of nights; the number stays the one given
   * in nights.
   */
  isActivity: boolean;
};

/** From when to when a booking is, and how long. */
export function DateTimeRange({
  orderStatus,
  startDate,
  startTime = '',
  endDate,
  endTime = '',
  nights,
  isActivity,
}: DateTimeRangeProps) {
  const { t } = useLocale();
  const isCanceled = orderStatus === ORDER_TYPES.CANCELED;
  // Equal date strings drop the arrow and the second date: 2031-05-02 to 2031-05-02 shows one
  // moment, 2031-05-02 to 2031-05-04 shows two.
  return (
    <Schedule>
      <ScheduleRow>
        <Range>
          <DateTime date={startDate} time={startTime} align="start" isCanceled={isCanceled} />
          {startDate !== endDate && (
            <>
              <Arrow $isCanceled={isCanceled} />
              <DateTime date={endDate} time={endTime} align="end" isCanceled={isCanceled} />
            </>
          )}
        </Range>
        <VerticalLine />
        <Total>
          <Large $isCanceled={isCanceled}>{nights}</Large>
          <Small $isCanceled={isCanceled}>
            {t(isActivity ? 'check.block_guest.info_birth.day' : 'index.wording.unit_nights', { smart_count: nights })}
          </Small>
        </Total>
      </ScheduleRow>
    </Schedule>
  );
}

type DateTimeProps = { date: string; time: string; align: 'start' | 'end'; isCanceled: boolean };

function DateTime({ date, time, align, isCanceled }: DateTimeProps) {
  const locale = useLocale();
  // The small line is the weekday and the time. The year takes the place of the time when
  // formatTimeToHHmm returns null or undefined.
  return (
    <Moment $isEnd={align === 'end'}>
      <Large $isCanceled={isCanceled}>{formatShortDay(date, locale)}</Large>
      <Small $isCanceled={isCanceled}>
        {`${locale.formatDate(date, 'ddd')} ${formatTimeToHHmm(time) ?? locale.formatDate(date, 'YYYY')}`}
      </Small>
    </Moment>
  );
}
