/*
 * Fetches one booking from the back end and hands it to the checkout and pricing blocks, so that
 * their figures can be checked against real answers. The page's address picks the sale, the
 * locale, the currency and the coupon. A known sale name is posted as a preview and drawn by
 * `Preview`; any other value is looked up as an order and drawn by `Booked`. Until an answer with
 * an amount arrives, an ellipsis stands in their place.
 */
import { useEffect, useState } from 'react';
import { ScrollView, Text } from 'react-native';

import { dateLibrary, OvLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { MemberOrderDetail, OrderPreview } from '@/data/http';
import { PackageInfo } from '@/features/checkout/blocks/PackageInfo';
import { RatePlanInfo } from '@/features/checkout/blocks/RatePlanInfo';
import { Summary } from '@/features/checkout/blocks/Summary';
import { OrderInfo } from '@/features/checkout/OrderInfo';
import { CancellationPolicyInfographic } from '@/features/pricing/blocks/CancellationPolicyInfographic';
import { CheckInInstruction } from '@/features/pricing/blocks/CheckInInstruction';
import { MemberOrderPriceBreakdown } from '@/features/pricing/blocks/MemberOrderPriceBreakdown';
import { MemberOrderReceipt, MemberOrderSpecialRequest } from '@/features/pricing/blocks/orderNotes';
import { PackageRefundPolicy } from '@/features/pricing/blocks/PackageRefundPolicy';
import { PriceBreakdown } from '@/features/pricing/blocks/PriceBreakdown';
import { RefundPolicy } from '@/features/pricing/blocks/RefundPolicy';
import { RefundPrice } from '@/features/pricing/blocks/RefundPrice';
import { THSRBnbRefundPolicy } from '@/features/pricing/blocks/THSRBnbRefundPolicy';

/**
 * Counts from today, so the samples never slip into the past: `day(20)` to `day(23)` is a stay of
 * three nights whenever the page is opened.
 */
const day = (count: number) => dateLibrary().add(count, 'day').format('YYYY-MM-DD');
/**
 * One entry per room, so its length has to agree with the `roomCount` of 2 in `stay`. It adds up
 * to 5 adults and 1 child, the same counts that `Preview` writes in by hand.
 */
const FAMILY = [
  { adult: 3, child: [] },
  { adult: 2, child: [{ age: 8, count: 1 }] },
];

/**
 * The keys are the values that `sale` may take for a preview; a name missing here is treated as an
 * order number. Stays carry check-in and check-out dates, while `activity` and `cruise` carry a
 * single start date. The activity's date goes a week ahead and then to the Saturday of that week:
 * from a Wednesday the 10th it moves to the 17th and lands on the 20th.
 */
const PREVIEWS: Record<string, object> = {
  stay: { roomId: 12, ratePlanId: 121, checkInDate: day(20), checkOutDate: day(23), roomCount: 2, people: FAMILY },
  // Two of its nights are never refunded.
  holiday: {
    roomId: 1031,
    ratePlanId: 10311,
    checkInDate: day(59),
    checkOutDate: day(62),
    roomCount: 1,
    people: [{ adult: 2, child: [] }],
  },
  villa: {
    roomId: 1111,
    ratePlanId: 11111,
    checkInDate: day(20),
    checkOutDate: day(22),
    roomCount: 1,
    people: [
      {
        adult: 5,
        child: [
          { age: 8, count: 1 },
          { age: 3, count: 1 },
        ],
      },
    ],
  },
  activity: {
    roomId: 50021,
    ratePlanId: 50021,
    // It runs at weekends.
    activityStartDate: dateLibrary().add(7, 'day').day(6).format('YYYY-MM-DD'),
    roomCount: 1,
    people: [{ adult: 3, child: [{ age: 11, count: 1 }] }],
  },
  cruise: {
    roomId: 90011,
    ratePlanId: 90011,
    activityStartDate: day(60),
    roomCount: 1,
    people: [{ adult: 2, child: [] }],
  },
};

/**
 * The body decides the method: with one it is a POST, without one a GET. For a GET `body` stays
 * undefined, as fetch refuses a GET that has a body. The path is relative, so the server that
 * serves this page must also answer `/web-api`.
 */
async function ask(path: string, body?: object) {
  const answer = await fetch(`/web-api/v1/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { 'content-type': 'application/json', 'x-member-token': 'member-1' },
    body: body && JSON.stringify(body),
  });
  // Unwraps the envelope. An answer without `data` yields undefined, and `Prices` then keeps its
  // ellipsis.
  return (await answer.json()).data;
}

/**
 * The money of a booking as the back end reckons it, before and after it is made.
 * `?sale=stay&currency=USD&coupon=WELCOME300&locale=en-us`, or an order: `?sale=T00000001`.
 */
export function Prices() {
  // Needs a browser, since the choice is read from `window.location`. Changing the address loads
  // the page anew, which is how another sale is chosen.
  const asked = new URLSearchParams(window.location.search);
  const sale = asked.get('sale') ?? 'stay';
  // Partial because either kind of answer may land here; `orderId` tells them apart when drawing,
  // and the casts below rest on that test.
  const [answer, setAnswer] = useState<Partial<OrderPreview & MemberOrderDetail>>();

  useEffect(() => {
    const { searchParams } = new URL(window.location.href);
    const locale = searchParams.get('locale') ?? 'zh-tw';
    const currency = searchParams.get('currency') ?? 'TWD';
    // Set before the request goes out, so the blocks, which are first drawn when the answer
    // arrives, find the locale in place.
    OvLocale.setLocale(locale);
    const body = PREVIEWS[sale];
    // `stay` has an entry and is posted to `order/preview`. `T00000001` has none, so it becomes a
    // GET of `member/orders/T00000001` with the locale and currency in the query.
    const request = body
      ? ask('order/preview', { ...body, coupon: searchParams.get('coupon') ?? '', currency, locale })
      : ask(`member/orders/${sale}?locale=${locale}&currency=${currency}`);
    request.then(setAnswer);
  }, [sale]);

  if (!answer?.amount) return <Text>…</Text>;
  return (
    <ScrollView style={{ flex: 1, backgroundColor: '#f5f5f5' }}>
      {answer.orderId ? (
        <Booked order={answer as MemberOrderDetail} />
      ) : (
        <Preview sale={sale} preview={answer as OrderPreview} />
      )}
    </ScrollView>
  );
}

/**
 * Reshapes a preview into the props of the checkout blocks, filling in what a preview is not
 * relied on for, such as names, hours and head counts. Those are fixed for every sale; the
 * amounts, dates and refund rules come from the answer.
 */
function Preview({ sale, preview }: { sale: string; preview: OrderPreview }) {
  const { amount, coupon, currency, checkInDate, checkOutDate } = preview;
  // A cruise counts as an activity here, and only the price breakdown is also told that it is a
  // cruise.
  const isActivity = sale === 'activity' || sale === 'cruise';
  const nights = dateLibrary(checkOutDate).diff(checkInDate, 'day');
  const room = { name: amount.ratePlan?.name, type: 2, groupType: 2, count: 2 };
  // The preview is spread first, so the fields after it win over any of the same name.
  const order = { ...preview, nights, room, adultCount: 5, childCount: 1, checkInHour: '15:00', checkOutHour: '11:00' };
  return (
    <>
      <Summary
        bnb={{ name: 'A very long name of a very pleasant little house' }}
        room={room}
        ratePlan={amount.ratePlan ?? {}}
        roomCount={2}
        people={6}
        nights={nights}
        checkInDate={checkInDate}
        checkOutDate={checkOutDate}
        currency={currency}
        finalPrice={amount.final}
        tax={amount.tax}
        inCash={amount.inCash}
        isLoading={false}
        onPressDetail={() => {}}
      />
      <OrderInfo bnb={{ name: 'House' }} room={room} ratePlan={amount.ratePlan} order={order} isActivity={isActivity} />
      <RatePlanInfo order={order} amount={amount} isActivity={isActivity} />
      <PriceBreakdown
        amount={{ ...amount, coupon }}
        order={order}
        isActivity={isActivity}
        isCruise={sale === 'cruise'}
      />
      <RefundPolicy order={order} />
      <CancellationPolicyInfographic
        refundPolicy={{ policies: preview.refundPolicyRules, nonrefundableDateRanges: preview.nonrefundableDateRanges }}
        checkInDate={checkInDate}
        fromViewPage
      />
      <THSRBnbRefundPolicy />
      <PackageRefundPolicy />
      <CheckInInstruction order={{ houseRule: { policy: 'Please ring the bell twice.' } }} />
    </>
  );
}

/**
 * Draws an order that has been made, mostly by passing it on whole. The type of the property sets
 * the flags: a cruise gets no cancel button. The refund block appears only once the status is
 * exactly `canceled`.
 */
function Booked({ order }: { order: MemberOrderDetail }) {
  const { isCruise, isTHSRBnb } = getBnbTypeFlags(order.bnb.bnbType);
  return (
    <>
      <PackageInfo packageInfo={order.package} combinationOption={order.combinationOption} isShowSubTitle />
      <MemberOrderPriceBreakdown data={order} />
      <MemberOrderReceipt bnb={order.bnb} ubn={order.ubn} />
      <MemberOrderSpecialRequest specialRequest={order.specialRequest} />
      <RefundPolicy
        order={order}
        bnbTypeId={order.bnb.bnbType}
        isThsrBnb={isTHSRBnb}
        showCancelButton={!isCruise}
        showContactButton
        showContactExplanation
      />
      {order.orderStatus === 'canceled' && <RefundPrice data={order} />}
    </>
  );
}
