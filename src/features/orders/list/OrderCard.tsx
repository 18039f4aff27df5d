/*
 * Renders one order of the list as a pressable card that opens the order's detail screen.
 * OrderCard stacks the notices, the product and a schedule, which is one rail card per leg for a
 * THSR order and a date range for the rest. The parts share the same data object; notices, chips
 * and ticket wording are worked out by the helpers in cardFacts, while the stay, add-on and THSR
 * flags in Product decide which rows appear.
 */
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import type { MemberOrderListItem } from '@/data/http';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { getRoomUnitWording } from '@/data/rules/roomDistribution';
import { useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures/categoryPictures';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { ORDER_PHASES } from '../blocks/orderStatus';
import { openReviewForm } from '../openReviewForm';
import {
  type AddOnChip,
  getAddOnChips,
  getCardNotices,
  getThsrTicketInfoWording,
  getThsrTicketType,
} from './cardFacts';
import { DateTimeRange } from './DateTimeRange';
import {
  AddOnTag,
  AddOnTagText,
  Chip,
  ChipRow,
  ChipText,
  Content,
  Divider,
  Frame,
  IconText,
  LinkRow,
  LinkText,
  NoticeIcon,
  NoticeRow,
  NoticeText,
  PackageInfoText,
  PassengerTicketInfo,
  pictureStyle,
  RatePlanName,
  ReviewLink,
  SmallText,
  Title,
  TitleColumn,
  TitleRow,
  TopRow,
} from './OrderCard.styles';
import { SubTitle } from './SubTitle';
import { THSRScheduleCard } from './THSRScheduleCard';

type CardProps = { data: MemberOrderListItem };

type OrderCardProps = CardProps & {
  /** Selects a tab of the order list. */
  setOrderStatus: (status: string) => void;
};

/** What was booked, when it is, and what the guest has to do next. */
export function OrderCard({ data, setOrderStatus }: OrderCardProps) {
  const { order, bnb } = data;
  const { id: orderId, orderStatus } = order;

  // The detail screen receives the order's present status as from, together with setOrderStatus,
  // which gives it the means to select a tab of the list it was opened from.
  function openOrder() {
    navigate(ROUTE_NAME_MAP.ORDER_STACK, {
      screen: ROUTE_NAME_MAP.ORDER_DETAIL,
      params: { orderId, from: orderStatus, setOrderStatus },
    });
    ZuRivivere.logEvent('order_check');
  }

  // Clock times are passed on only for a successful booking that is not an activity. In other
  // cases DateTimeRange gets empty strings and has no time to show.
  const isStayBooked = !bnb.isActivity && orderStatus === ORDER_TYPES.SUCCESS;
  // For rail legs, tickets is taken out before the spread, so that only the remaining fields reach
  // THSRScheduleCard as props. The comparison of isActivity with true turns a missing flag into
  // false for the date range.
  return (
    <Frame
      testID={`order-card-${orderId}`}
      style={({ pressed }) => ({ backgroundColor: pressed ? colors.primary[0] : colors.neutral[0] })}
      onPress={openOrder}
    >
      <Notices data={data} />
      <Content>
        <Product data={data} />
      </Content>
      <Divider />
      {getBnbTypeFlags(bnb.bnbType).isTHSRUpselling ? (
        getThsrTicketType(order.thsr).map(({ tickets: _, ...leg }, index) => (
          <THSRScheduleCard key={index} orderStatus={orderStatus} {...leg} />
        ))
      ) : (
        <DateTimeRange
          orderStatus={orderStatus}
          startDate={order.checkInDate}
          startTime={isStayBooked ? order.checkInTime : ''}
          endDate={order.checkOutDate}
          endTime={isStayBooked ? order.checkOutTime : ''}
          nights={order.stayNights}
          isActivity={bnb.isActivity === true}
        />
      )}
    </Frame>
  );
}

function Notices({ data }: CardProps) {
  const locale = useLocale();
  // Read here because a hook cannot be called inside onPress; the handler uses the token of the
  // latest render.
  const memberToken = useAppSelector(({ user }) => user.token);
  // Rows after the first are joined to the one above: with two notices, index 0 keeps its top
  // padding and index 1 drops it. An empty list renders nothing. The review link has its own
  // onPress, so pressing it opens the form and not the order.
  return getCardNotices(data, locale).map(({ level, text, isReviewInvitation }, index) => (
    <NoticeRow key={index} $level={level} $isJoined={index > 0}>
      <NoticeIcon color={level === 'warning' ? colors.warning[5] : colors.primary[7]} />
      <NoticeText $level={level}>{text}</NoticeText>
      {!!isReviewInvitation && (
        <ReviewLink
          testID={`order-card-review-${data.order.id}`}
          onPress={() => openReviewForm({ reviewUrl: data.order.reviewUrl, bnbId: data.bnb.id }, memberToken)}
        >
          {locale.t('member.review_action')}
        </ReviewLink>
      )}
    </NoticeRow>
  ));
}

function Product({ data }: CardProps) {
  const { t } = useLocale();
  const { order, bnb, room } = data;
  const { isTHSRUpselling } = getBnbTypeFlags(bnb.bnbType);
  // A missing isActivity counts as a stay. The flag shows the city and, outside package mode, the
  // line with room count and room name.
  const isStay = !bnb.isActivity && !isTHSRUpselling;
  // A sub-product counts as an add-on only when it has a parent order, whereas a THSR order counts
  // even without one; its link line then has no name to show.
  const isAddOn = isTHSRUpselling || Boolean(bnb.isSubProduct && order.parentOrder);
  const unit = getRoomUnitWording(order.groupType, order.roomCounts, t);
  // Outside the phases before the stay is past, the list is empty, and the length check at the end
  // of the markup hides the whole chip row.
  const chips = ORDER_PHASES.ORDER_BEFORE_PAST.has(order.orderStatus) ? getAddOnChips(order.upselling) : [];

  // The conditions are turned into booleans because React Native cannot render a bare value such
  // as 0 outside a Text. The rate plan line is left out for THSR, package and group orders. A
  // package shows its name and its chosen options instead, where an option without a name gets the
  // skip wording: "A", no name and "B" become "A・", the skip wording and "・B".
  return (
    <>
      <TopRow>
        <SmallText>{`#${order.id}`}</SmallText>
        {!!isStay && (
          <IconText>
            <Icon name="map-marker" color={colors.neutral[6]} />
            <SmallText>{bnb.city?.name}</SmallText>
          </IconText>
        )}
        {!!isAddOn && (
          <AddOnTag>
            <Icon type="facility" name="ticket" color={colors.warning[6]} />
            <AddOnTagText>{t('success.block.add.on_title')}</AddOnTagText>
          </AddOnTag>
        )}
      </TopRow>
      <TitleRow>
        <TitleColumn>
          <Title numberOfLines={bnb.isActivity ? 2 : 1}>
            {isTHSRUpselling ? t('success_block_add_on_subtitle') : bnb.name}
          </Title>
          {!!isStay && !bnb.isPackageMode && (
            <SubTitle numberOfLines={1}>
              {`${order.roomCounts} ${unit}${t('check.block.inblock.comma')}${room?.name ?? ''}`}
            </SubTitle>
          )}
          {!!isAddOn && (
            <LinkRow>
              <Icon name="link" color={colors.neutral[6]} />
              <LinkText numberOfLines={1}>{order.parentOrder?.bnb?.name}</LinkText>
            </LinkRow>
          )}
        </TitleColumn>
        <PlaceHolderFastImage
          source={
            isTHSRUpselling
              ? require('../../../../assets/images/thsr_logo.png')
              : { uri: getImageWithSize(bnb.photoUrl, IMAGE_SIZE.SM) }
          }
          defaultSource={DEFAULT_IMAGE.BNB}
          style={pictureStyle}
        />
      </TitleRow>
      {!isTHSRUpselling && !bnb.isPackageMode && !bnb.isGroup && !!order.ratePlan && (
        <RatePlanName numberOfLines={1}>{getPlanText(data)}</RatePlanName>
      )}
      {!!bnb.isPackageMode && (
        <>
          <PackageInfoText>{data.package?.name}</PackageInfoText>
          <PackageInfoText>
            {order.combinationOption?.moduleResult
              ?.map(({ optionName }) => optionName || t('package_view_module_skip'))
              .join('・')}
          </PackageInfoText>
        </>
      )}
      {!!isTHSRUpselling && (
        <PassengerTicketInfo numberOfLines={1}>{getThsrTicketInfoWording(order.thsr, t)}</PassengerTicketInfo>
      )}
      {chips.length > 0 && <UpsellingOptions options={chips} />}
    </>
  );
}

function getPlanText({ order, bnb, room }: MemberOrderListItem): string {
  const { ratePlan = '', isDefaultRatePlan } = order;
  // A stay shows the plan name alone. An activity puts the room name first: room "Adult" with plan
  // "Early" gives "Adult - Early", and with the default plan just "Adult".
  if (!bnb.isActivity) return ratePlan;
  return isDefaultRatePlan ? (room?.name ?? '') : `${room?.name ?? ''} - ${ratePlan}`;
}

/** What can still be added to the order. */
function UpsellingOptions({ options }: { options: AddOnChip[] }) {
  // Each option's text is a message key that is translated here, and its id is the React key, so
  // ids must not repeat within the list.
  const { t } = useLocale();
  return (
    <ChipRow>
      <Icon type="facility" name="ticket" size={20} gapWidth={0} color={colors.neutral[7]} />
      <ChipText>{t('order_list_add_on_label')}</ChipText>
      {options.map(({ id, text }) => (
        <Chip key={id}>
          <ChipText>{t(text)}</ChipText>
        </Chip>
      ))}
    </ChipRow>
  );
}
