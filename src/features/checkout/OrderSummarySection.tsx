import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { CombinationOption } from '@/data/http';
import { getRoomUnitWording } from '@/data/rules/roomDistribution';
import { useCheckStore } from '@/data/store/useCheckStore';
import { FallbackImage } from './FallbackImage';
import {
  BnbTitle,
  Bold,
  Caption,
  CoverImage,
  OrderIDTitle,
  OrderIDValue,
  OrderIDWrap,
  Product,
  Section,
} from './OrderSummarySection.styles';
import { getTicketText } from './ticketText';

type WithImages = { images?: { lg?: string[] } };

export type OrderSummarySectionProps = {
  /** A stay, activity, group tour or cruise. */
  bnb: WithImages & { name?: string; type?: { id?: number }; bnbType?: number; activityDays?: number };
  room: WithImages & { name?: string; type?: number };
  ratePlan: { name?: string; isDefault?: boolean };
  roomCount?: number;
  people: number;
  /** "YYYY-MM-DD" */
  checkInDate?: string;
  checkOutDate?: string;
  nights?: number;
  orderId?: string;
  isPackageMode?: boolean;
  packageInfo?: { id?: number; name?: string };
  combinationOption?: CombinationOption;
};

/** What is being bought. */
export function OrderSummarySection(props: OrderSummarySectionProps) {
  const { t } = useLocale();
  const { isActivity, isGroup } = useCheckStore();
  const { bnb, room, orderId = '' } = props;
  const [picture] = (isActivity ? bnb : room).images?.lg ?? [];
  // An order that is still loading is not one of 0 rooms for 0 guests.
  const isKnown = Boolean(props.roomCount) || props.isPackageMode === true;

  return (
    <Section testID="order-summary">
      {orderId !== '' && (
        <OrderIDWrap>
          <OrderIDTitle>{t('check.subtitle.order_id')}</OrderIDTitle>
          <OrderIDValue>{orderId}</OrderIDValue>
        </OrderIDWrap>
      )}
      <Product>
        <CoverImage>
          <FallbackImage imageUri={picture} resizeMode="cover" />
        </CoverImage>
        <BnbTitle numberOfLines={isGroup ? undefined : 1}>{bnb.name}</BnbTitle>
        {!!isKnown && (isActivity ? <ActivityFacts {...props} isGroup={isGroup} /> : <StayFacts {...props} />)}
      </Product>
    </Section>
  );
}

function ActivityFacts({
  bnb,
  room,
  ratePlan,
  roomCount = 0,
  people,
  checkInDate = '',
  checkOutDate = '',
  isPackageMode,
  packageInfo,
  combinationOption = {},
  isGroup,
}: OrderSummarySectionProps & { isGroup: boolean }) {
  const { t, formatDate } = useLocale();
  const { shouldUsePortionUnit } = getBnbTypeFlags(bnb.type?.id ?? bnb.bnbType);
  const days = bnb.activityDays ?? 0;
  const name = isPackageMode
    ? packageInfo?.name
    : [room.name, ...(ratePlan.isDefault ? [] : [ratePlan.name])].filter(Boolean).join(' - ');

  function getQuantity() {
    if (isPackageMode) return getTicketText(combinationOption, t);
    return shouldUsePortionUnit
      ? t('order_info_activity_package_amount', { count: roomCount })
      : t('check.block_activity.info_package.amount', { amount: roomCount, count: people });
  }

  return (
    <>
      {(!isGroup || Boolean(isPackageMode)) && (
        <Caption numberOfLines={1} $isBesideCover>
          <Bold>{name}</Bold>
        </Caption>
      )}
      <Caption numberOfLines={1} $isBesideCover>
        {getQuantity()}
      </Caption>
      {checkInDate !== '' && (
        <Caption>
          {days > 1
            ? t('check.block_activity.info_multi.activity.day', {
                days,
                startDate: formatDate(checkInDate, 'YYYY/MM/DD'),
                startWeekday: formatDate(checkInDate, 'dd'),
                endDate: formatDate(checkOutDate, 'YYYY/MM/DD'),
                endWeekday: formatDate(checkOutDate, 'dd'),
              })
            : t('view.activity.fix.block_date_one.activity.day', {
                date: formatDate(checkInDate, 'YYYY/MM/DD'),
                weekday: formatDate(checkInDate, 'dd'),
              })}
        </Caption>
      )}
    </>
  );
}

function StayFacts({
  room,
  ratePlan,
  roomCount = 0,
  people,
  checkInDate = '',
  checkOutDate = '',
  nights = 0,
}: OrderSummarySectionProps) {
  const { t, formatDate } = useLocale();
  const comma = t('check.block.inblock.comma');
  return (
    <>
      <Caption numberOfLines={1} $isBesideCover>
        <Bold>{roomCount}</Bold>
        {` ${getRoomUnitWording(room.type, roomCount, t)}${comma}${room.name ?? ''}`}
      </Caption>
      <Caption numberOfLines={1}>
        <Bold>{people}</Bold>
        {` ${t('view.wording.people', { smart_count: people })}${comma}${ratePlan.name ?? ''}`}
      </Caption>
      {checkInDate !== '' && (
        <Caption testID="check-order-date-summary">
          <Bold>{nights}</Bold>
          {` ${t('view.wording.night', { smart_count: nights })}${comma}${[checkInDate, checkOutDate]
            .map((date) => formatDate(date, 'YYYY/MM/DD (dd)'))
            .join(' - ')}`}
        </Caption>
      )}
    </>
  );
}
