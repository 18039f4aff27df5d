/*
 * Draws the head of a booked order: its number, a link to the order it came from, a notice on its
 * status and the buttons for the next step. Everything follows from orderStatus, together with
 * whether traveller information is still being collected. OrderSummaryHeader works out the shared
 * colour and the actions, and hands the wording of the notice to StatusNotice. A successful order
 * gets no notice there; its place is taken by the refund illustration, unless the order is for
 * rail. Links between an order and its replacement go through useLinkedOrder, which chooses
 * between closing this screen and pushing a new one.
 */
import type { ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import { endOpenPayment } from '@/data/beginCheckout';
import type { MemberOrderDetail } from '@/data/http';
import { ORDER_CANCEL_TYPES, ORDER_TYPES } from '@/data/rules/orderTables';
import { useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP, useParamsBelow, usePush, useScreen } from '@/navigation';
import { colors } from '@/ui/tokens';
import { getNoticeWording, isCollecting } from '../headerNotice';
import { openReviewForm } from '../openReviewForm';
import { CollectionRow, IllustrationHeader } from './IllustrationHeader';
import { openInfoCollection } from './openInfoCollection';
import {
  BanIcon,
  ButtonSet,
  ButtonSetColumn,
  CheckInIcon,
  Content,
  Header,
  NoticeBlock,
  NoticeIcon,
  NoticeRow,
  ParentLink,
  StyledButton,
  SubTitle,
  SubTitleId,
  SubTitleWrapper,
  TitleId,
} from './orderHeader.styles';

export type OrderSummaryHeaderProps = {
  data: MemberOrderDetail;
  /**
   * This callback and setOrderStatus are not called here; payBalance passes both on to the balance
   * payment screen as route parameters.
   */
  refetchOrderDetail?: () => void;
  /** Selects a tab of the order list. */
  setOrderStatus?: (status: string) => void;
  /** The tab of the order list, or another place, that this order was opened from. */
  from?: string;
  /** The order is one for rail tickets that were added to another. */
  isUpsellingItem?: boolean;
};

/**
 * These three statuses share the warning colours and the same notice layout, so a status added
 * here changes both getNoticeColor and StatusNotice.
 */
const isWaiting = (status: string) =>
  status === ORDER_TYPES.CONFIRMING || status === ORDER_TYPES.DEPOSIT || status === ORDER_TYPES.UNPAID;

/** Where an order stands, and what its guest has to do next. */
export function OrderSummaryHeader({
  data,
  refetchOrderDetail,
  setOrderStatus,
  from,
  isUpsellingItem = false,
}: OrderSummaryHeaderProps) {
  const { t } = useLocale();
  const memberToken = useAppSelector(({ user }) => user.token);
  const openLinkedOrder = useLinkedOrder();
  const { orderId, orderStatus, parentId, bnb, infoCollection } = data;
  const isWanted = isCollecting(data);
  const color = getNoticeColor(orderStatus, isWanted);
  // Only a successful rail add-on counts as booked here. It drops the right padding of the title
  // and gives the header a wider top padding, since neither the refund illustration nor a status
  // notice fills the header in that case.
  const isBooked = isUpsellingItem && orderStatus === ORDER_TYPES.SUCCESS;
  // Decides which of the two links may go back: the one to the original order when this order was
  // opened from the cancelled tab, the one to the new order otherwise.
  const isFromCanceled = from === ORDER_TYPES.CANCELED;

  // Without a token there is no form to open, so fillIn stays undefined. That hides the fill-in
  // button below and leaves the illustration without an action. The promise is dropped with void
  // because a press handler does not wait for it.
  const token = infoCollection?.token;
  const fillIn = token
    ? () => void openInfoCollection({ orderId, token, locale: bnb.locale, isFromHeader: true })
    : undefined;

  // Reached only from the button of a DEPOSIT order. The open payment is ended before the
  // navigation, so that call has been made by the time the balance screen is asked for.
  function payBalance() {
    endOpenPayment();
    navigate(ROUTE_NAME_MAP.BALANCE_PAYMENT, { orderId, refetchOrderDetail, setOrderStatus });
  }

  // Rail stays and rail add-ons are left out even when they succeeded, so they show no refund
  // illustration. StatusNotice returns null for SUCCESS, so the illustration and a notice never
  // appear together.
  const hasRefundStatus =
    orderStatus === ORDER_TYPES.SUCCESS && !getBnbTypeFlags(bnb.bnbType).isTHSRBnb && !isUpsellingItem;

  // The buttons depend on the status: a DEPOSIT order can show payment and fill-in side by side, a
  // PAST order shows the review button until isReviewed is true, and a missing isReviewed counts
  // as not reviewed.
  return (
    <Content $color={color} testID="order-summary-header">
      <TitleId $isWide={isBooked}>{`${t('check.subtitle.order_id')} ${orderId}`}</TitleId>
      {!!parentId && (
        <ParentLink>
          <SubTitleId testID="order-original" onPress={() => openLinkedOrder(parentId, isFromCanceled)}>
            {t('order.subtitle.original_order_no', { orderid: parentId })}
          </SubTitleId>
        </ParentLink>
      )}
      <Header $color={color} $isSpacious={isBooked}>
        {!!hasRefundStatus && (
          <IllustrationHeader
            policies={data.refundPolicyRules}
            nonrefundableDateRanges={data.nonrefundableDateRanges}
            partnerNameHash={bnb.partnerNameHash}
            bnbTypeId={bnb.bnbType}
            isPackageMode={bnb.isPackageMode}
            infoCollection={{
              isShowInfoCollectionNotice: isWanted,
              infoCollectionExpiredTime: infoCollection?.expiredTime,
              buttonAction: fillIn,
            }}
          />
        )}
        <StatusNotice data={data} onNewOrderPress={(id) => openLinkedOrder(id, !isFromCanceled)} />
      </Header>
      <ButtonSet>
        {orderStatus === ORDER_TYPES.DEPOSIT && (
          <HeaderButton testID="order-pay-balance" onPress={payBalance}>
            {t('check.button.go_to_payment')}
          </HeaderButton>
        )}
        {orderStatus === ORDER_TYPES.PAST && data.isReviewed !== true && (
          <HeaderButton
            testID="order-review"
            onPress={() => openReviewForm({ reviewUrl: data.reviewUrl, bnbId: bnb.id }, memberToken)}
          >
            {t('member.review_action')}
          </HeaderButton>
        )}
        {orderStatus === ORDER_TYPES.DEPOSIT && !!isWanted && !!fillIn && (
          <HeaderButton testID="order-fill-in" onPress={fillIn}>
            {t('member_order_highlight_block_customer_info_unfilled_btn')}
          </HeaderButton>
        )}
      </ButtonSet>
    </Content>
  );
}

/**
 * Picks the pale background shared by the content and its header. DEPOSIT gives the warning tint,
 * and so does SUCCESS while information is wanted; SUCCESS with nothing wanted gives neutral, PAST
 * gives primary, and a cancelled order falls through to neutral.
 */
function getNoticeColor(status: string, isWanted: boolean): string {
  if (isWaiting(status) || (status === ORDER_TYPES.SUCCESS && isWanted)) return colors.warning[0];
  return status === ORDER_TYPES.PAST ? colors.primary[0] : colors.neutral[0];
}

/** An order and the one that took its place lead to each other without piling up. */
function useLinkedOrder() {
  const screen = useScreen();
  const push = usePush();
  const below = useParamsBelow();
  // Closing needs both the caller's permission and a screen directly below that shows the same
  // order. If order A lies under B and B links to A with mayGoBack set, B closes and A reappears;
  // in other cases a new detail screen is pushed.
  return (orderId: string, mayGoBack: boolean) => {
    if (mayGoBack && below?.orderId === orderId) screen.close();
    else push(ROUTE_NAME_MAP.ORDER_DETAIL, { orderId });
  };
}

type StatusNoticeProps = { data: MemberOrderDetail; onNewOrderPress: (orderId: string) => void };

/**
 * Chooses icon, colour and extras by status; the text itself comes from getNoticeWording for every
 * status.
 */
function StatusNotice({ data, onNewOrderPress }: StatusNoticeProps) {
  const locale = useLocale();
  const { orderStatus, childId, cancelReason, infoCollection } = data;
  const wording = getNoticeWording(data, locale);

  // The collection row belongs to this branch only. For a successful order the same facts go to
  // IllustrationHeader instead.
  if (isWaiting(orderStatus)) {
    return (
      <NoticeBlock $isLast>
        <Notice icon={<NoticeIcon color={colors.warning[5]} />} color={colors.warning[6]}>
          {wording}
        </Notice>
        {isCollecting(data) && <CollectionRow expiredTime={infoCollection?.expiredTime} isBelow />}
      </NoticeBlock>
    );
  }
  if (orderStatus === ORDER_TYPES.PAST) {
    return (
      <NoticeBlock $isLast>
        <Notice icon={<CheckInIcon />} color={colors.primary[7]}>
          {wording}
        </Notice>
      </NoticeBlock>
    );
  }
  // Whatever is left apart from CANCELED, SUCCESS included, shows no notice. The link to a
  // replacement order below needs both the matching cancel type and a childId, as other
  // cancellations have no order to lead to.
  if (orderStatus !== ORDER_TYPES.CANCELED) return null;
  return (
    <NoticeBlock $isLast>
      <Notice icon={<BanIcon />} color={colors.neutral[7]}>
        {wording}
        {cancelReason?.type === ORDER_CANCEL_TYPES.OV_BOOKING_CANCEL && !!childId && (
          <SubTitleId testID="order-replacement" onPress={() => onNewOrderPress(childId)}>
            {locale.t('member.block.title.new_order_no', { orderid: childId })}
          </SubTitleId>
        )}
      </Notice>
    </NoticeBlock>
  );
}

/**
 * The children sit inside a Text, so the replacement link, itself a Text, flows on in the same
 * paragraph as the wording.
 */
function Notice({ icon, color, children }: { icon: ReactNode; color: string; children: ReactNode }) {
  return (
    <NoticeRow testID="order-status-notice">
      {icon}
      <SubTitleWrapper>
        <SubTitle $color={color}>{children}</SubTitle>
      </SubTitleWrapper>
    </NoticeRow>
  );
}

/**
 * Each button brings its own column with flex 1, so a single button fills the row and two share it
 * equally.
 */
function HeaderButton(props: { testID: string; onPress: () => void; children: string }) {
  return (
    <ButtonSetColumn>
      <StyledButton {...props} />
    </ButtonSetColumn>
  );
}
