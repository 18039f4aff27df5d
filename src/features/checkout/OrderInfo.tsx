import { useLocale } from '@/core/locale';
import { countNights } from '@/core/time';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderRatePlan } from '@/data/http';
import { getRoomUnitWording } from '@/features/pricing/blocks/amountTables';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { FallbackImage } from './FallbackImage';
import {
  BnbTitle,
  CheckOutColumn,
  Column,
  ColumnTitle,
  Container,
  Day,
  Divider,
  ImageAlt,
  ImageBackground,
  ImageContentWrapper,
  Item,
  PackageName,
  RatePlanName,
  RatePlanWrapper,
  ReservationBlock,
  RoomTitle,
  Row,
  Time,
  Value,
} from './OrderInfo.styles';
import { ReservationInfoRatePlan } from './ReservationInfoRatePlan';

export type OrderInfoProps = {
  /** Pictures are addresses that wait for a size; orders list them with a description. */
  bnb: { name?: string; imageUrl?: string; images?: (string | { url: string })[]; bnbTypeId?: number };
  room?: { name?: string; images?: { lg?: string[] } };
  ratePlan?: Partial<Omit<OrderRatePlan, 'paidItems'>> & { paidItems?: { name?: string }[]; items?: string[] };
  order: {
    /** "YYYY-MM-DD" */
    checkInDate: string;
    checkOutDate: string;
    checkInHour?: string | null;
    checkInHourRange?: string | null;
    checkOutHour?: string | null;
    activityDays?: number;
    adultCount?: number;
    childCount?: number;
    childNotOccupyBed?: number;
    room: { groupType?: number; count: number; name?: string };
    bnb?: { bnbType?: number };
  };
  packageInfo?: { id?: number; name?: string };
  isActivity?: boolean;
  isGroup?: boolean;
  isPackageMode?: boolean;
};

/** What is booked, when, and for how many. */
export function OrderInfo({
  bnb,
  room = {},
  ratePlan = {},
  order,
  packageInfo,
  isActivity = false,
  isGroup = false,
  isPackageMode = false,
}: OrderInfoProps) {
  const { t, formatDate } = useLocale();
  const { checkInDate, checkOutDate, adultCount = 0, childCount = 0, childNotOccupyBed = 0 } = order;
  const { isTHSRBnb, shouldUsePortionUnit } = getBnbTypeFlags(bnb.bnbTypeId ?? order.bnb?.bnbType);
  const nights = countNights(checkInDate, checkOutDate);
  const days = order.activityDays ?? nights + 1;
  const people = adultCount + childCount + childNotOccupyBed;
  const unit = getRoomUnitWording(order.room.groupType, order.room.count, t);
  const getWeekday = (date: string) => `(${formatDate(date, 'dd')})`;
  const checkInTime = order.checkInHourRange || (!isActivity && order.checkInHour);

  function getPicture() {
    if (!isActivity) return room.images?.lg?.[0];
    const [first] = bnb.images ?? [];
    return bnb.imageUrl || getImageWithSize(typeof first === 'object' ? first.url : first, IMAGE_SIZE.LG);
  }

  function getPeopleText() {
    if (!shouldUsePortionUnit) return `${people} ${t('check.subtitle.person', { smart_count: people })}`;
    return days > 1
      ? t('view_activity_fix_block_units_multi_activity_day', { count: people, days })
      : t('view_activity_fix_block_units_one_activity_day', { count: people });
  }

  function renderRoomName() {
    if (isPackageMode) return <PackageName>{packageInfo?.name}</PackageName>;
    if (isGroup) return null;
    const plan = isActivity && !ratePlan.isDefault ? ratePlan.name : undefined;
    return <RoomTitle>{[room.name, plan].filter(Boolean).join(' - ')}</RoomTitle>;
  }

  return (
    <Container testID="order-info">
      <ImageBackground>
        <FallbackImage imageUri={getPicture()} resizeMode="cover" />
        {!isActivity && <ImageAlt>{t('check.block.inblock_room_photo')}</ImageAlt>}
      </ImageBackground>
      <ImageContentWrapper>
        <BnbTitle>{bnb.name}</BnbTitle>
        {renderRoomName()}
      </ImageContentWrapper>
      <ReservationBlock>
        <Divider />
        <Row>
          <Column>
            <ColumnTitle>
              {t(isActivity ? 'order.info.activity_wording.start.date' : 'check.subtitle.checkin')}
            </ColumnTitle>
            <Day testID="order-detail-checkin-date">{formatDate(checkInDate, 'YYYY/MM/DD')}</Day>
            <Time testID="order-detail-checkin-weekday">
              {`${checkInTime ? `${checkInTime} ` : ''}${getWeekday(checkInDate)}`}
            </Time>
          </Column>
          {!isActivity && (
            <CheckOutColumn>
              <ColumnTitle>{t('check.subtitle.checkout')}</ColumnTitle>
              <Day testID="order-detail-checkout-date">{formatDate(checkOutDate, 'YYYY/MM/DD')}</Day>
              <Time testID="order-detail-checkout-weekday">
                {`${order.checkOutHour ?? ''}${getWeekday(checkOutDate)}`}
              </Time>
            </CheckOutColumn>
          )}
          {!!isActivity && days > 1 && (
            <CheckOutColumn>
              <ColumnTitle>{t('order.info.activity_wording.end.date')}</ColumnTitle>
              <Day>{formatDate(checkOutDate, 'YYYY/MM/DD')}</Day>
              <Time>{getWeekday(checkOutDate)}</Time>
            </CheckOutColumn>
          )}
        </Row>
        {!!isActivity && days > 1 && (
          <InfoRow
            label={t('order.info.activity_wording.days')}
            value={t('order.info.activity_activity.days', { days })}
          />
        )}
        {!isActivity && (
          <>
            <InfoRow
              label={t('check.subtitle.stay_night')}
              value={`${nights} ${t('index.wording.unit_nights', { smart_count: nights })}`}
            />
            <InfoRow
              label={isPackageMode ? '' : unit.key}
              value={`${order.room.count} ${isPackageMode ? '' : unit.value}`}
            />
          </>
        )}
        {!isPackageMode && (
          <InfoRow
            label={t(shouldUsePortionUnit ? 'order.info.activity_wording.amount' : 'check.subtitle.total_number_ppl')}
            value={getPeopleText()}
          />
        )}
        {!!isTHSRBnb && (
          <>
            <Divider />
            <RatePlanWrapper>
              <RatePlanName>{ratePlan.name}</RatePlanName>
              <ReservationInfoRatePlan foods={ratePlan.foods} paidItems={ratePlan.paidItems} items={ratePlan.items} />
            </RatePlanWrapper>
          </>
        )}
      </ReservationBlock>
    </Container>
  );
}

function InfoRow({ label, value }: { label: string; value: string }) {
  return (
    <>
      <Divider />
      <Row>
        <Item>{label}</Item>
        <Value>{value}</Value>
      </Row>
    </>
  );
}
