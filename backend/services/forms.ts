/*
 * Serves two HTML forms, the review of an order and the details of its travellers, and a page of
 * buttons that send sample messages to the app. A GET draws each form and a POST takes it, and
 * both run the same check on the order, since it may have closed in between. A failed check
 * answers with the sorry page and changes nothing. A review marks its order as reviewed, which
 * closes that form; traveller details go into the order's infoCollection, from which the form is
 * filled the next time.
 */
import type { Locale } from '../basics.ts';
import { now } from '../clock.ts';
import type { Db, Order } from '../db.ts';
import { nextId } from '../engine/members.ts';
import { orderStatus } from '../engine/orderStatus.ts';
import { Answer, type Call, escapeHtml, findMember, type Routes } from '../http.ts';
import { findLocale, names, readLocale, sameEverywhere } from '../locales.ts';
import { say, type TextKey } from '../texts.ts';
import { TELL } from './gateway.ts';
import { sitePage } from './site.ts';

/**
 * Each entry is both the name of a checkbox and the end of a text key, so a new tag also needs its
 * `review.` text.
 */
const REVIEW_TAGS = ['tag_location', 'tag_view', 'tag_meal', 'tag_park', 'tag_shopping', 'tag_facility'] as const;
const NOT_NOW = names(
  'This booking can’t be reviewed now.',
  '這筆訂單目前無法撰寫評價。',
  'この予約の口コミは、現在投稿できません。',
  '지금은 이 예약의 후기를 작성할 수 없습니다.',
);

function sorry(text: string, locale: Locale) {
  return sitePage('Orvane', `<p id="sorry">${escapeHtml(text)}</p>`, locale);
}

/** The order, when the one who asks may review it now. */
function findReviewable({ db, query }: Call): Order | undefined {
  const order = db.orders.get(query.orderId ?? '');
  // A member who isn't found has no id and so owns no order. The order is tested first because its
  // memberId is read here.
  const isOwn = order !== undefined && findMember(db, query.memberToken)?.id === order.memberId;
  return isOwn && orderStatus(db, order) === 'past' && !order.isReviewed ? order : undefined;
}

/**
 * The form names no action, so the browser posts to the same address, query included. That is how
 * orderId and memberToken reach takeReview.
 */
function reviewForm(call: Call) {
  const locale = readLocale(call.params.locale);
  const order = findReviewable(call);
  if (!order) return sorry(NOT_NOW[locale], locale);
  // Five comes first because a select without a chosen option starts on its first one.
  const ratings = [5, 4, 3, 2, 1].map((stars) => `<option value="${stars}">${'★'.repeat(stars)}</option>`);
  const tags = REVIEW_TAGS.map(
    (tag) => `<label><input type="checkbox" name="${tag}"> ${say(`review.${tag}`, locale)}</label> `,
  );
  return sitePage(
    say('member.review_write', locale),
    `<form method="post">
<p><label>${say('view.review.wording.overall_rating', locale)} <select id="rating" name="rating">${ratings.join('')}</select></label></p>
<p>${tags.join('')}</p>
<p><textarea id="content" name="content" rows="6" style="box-sizing:border-box;width:100%" required></textarea></p>
<button id="send">${say('menu.button.send', locale)}</button> <a id="leave" href="/site/${locale}/help">${say('alert.button.leave', locale)}</a>
</form>`,
    locale,
  );
}

function takeReview(call: Call) {
  const { db, body } = call;
  const locale = readLocale(call.params.locale);
  const order = findReviewable(call);
  const rating = Number(body.rating);
  // The range is tested in the positive and then negated so that NaN, from a missing or unreadable
  // rating, is refused too; `rating < 1 || rating > 5` would let it through.
  if (!order || !(rating >= 1 && rating <= 5)) return sorry(NOT_NOW[locale], locale);
  const id = nextId(db.reviews.keys());
  // Relies on findReviewable, which has just matched this memberId to a member.
  const member = db.members.get(String(order.memberId))!;
  // A browser sends only the boxes that are ticked, so a tag counts by being in the body, whatever
  // its value.
  db.reviews.set(String(id), {
    id,
    stayId: order.itemId,
    orderId: order.id,
    rating,
    language: locale,
    texts: sameEverywhere(String(body.content ?? '')),
    tags: REVIEW_TAGS.filter((tag) => tag in body),
    // The agency reads it first.
    isVerified: false,
    guest: { name: `${member.firstName} ${member.lastName}`, from: member.countryId },
    at: now(db),
  });
  // From here on findReviewable turns this order down, so a second post can't add another review.
  order.isReviewed = true;
  // A redirect after the post makes the browser fetch the next page with GET, so reloading that
  // page doesn't send the review again.
  return new Answer('', { status: 302, headers: { location: `/site/${locale}/reviews/reviewed` } });
}

/** Everything that a review page may say to the app, right or wrong. */
const MESSAGES = {
  alert: JSON.stringify({ type: 'alert', message: '評價已送出' }),
  done: JSON.stringify({ type: 'done', prompt: false }),
  'done-prompt': JSON.stringify({ type: 'done', prompt: true }),
  'done-text': 'done@x@y',
  null: 'null',
};

function messagePage() {
  // The JSON is full of double quotes, which would end the data-text attribute if they weren't
  // escaped. The browser decodes them again, so the script sends the text exactly as it stands in
  // MESSAGES.
  const buttons = Object.entries(MESSAGES).map(
    ([id, text]) => `<p><button id="${id}" data-text="${escapeHtml(text)}">${escapeHtml(text)}</button></p>`,
  );
  return sitePage(
    'Messages',
    `${buttons.join('\n')}
<script>
${TELL}
for (const button of document.querySelectorAll('button')) button.onclick = () => tell(button.dataset.text);
</script>`,
    'en-us',
  );
}

/**
 * The keys name the inputs and the stored fields, the values are the text keys of the labels. The
 * form and its reader both walk these maps, so a field added here is shown, read and saved.
 */
const TRAVELLER_FIELDS = {
  lastNameCh: 'activity_customer_info_page_guest_info_chinese_last_name',
  firstNameCh: 'activity_customer_info_page_guest_info_chinese_first_name',
  lastName: 'check.subtitle.last_name_in_english',
  firstName: 'check.subtitle.first_name_in_english',
  birthDate: 'check.block_guest.info_birth',
  nationalIdNumber: 'activity_customer_info_page_guest_info_id_title',
  passportNumber: 'activity_customer_info_page_guest_info_passport_number_title',
  passportPlaceOfBirth: 'activity_customer_info_page_guest_info_passport_place_of_birth_title',
  passportIssueDate: 'activity_customer_info_page_guest_info_passport_issue_date_title',
  passportValidity: 'activity_customer_info_page_guest_info_passport_date_title',
} as const;
const CONTACT_FIELDS = {
  phoneNumber: 'member.contact_property_phone',
  postalCode: 'activity_customer_info_page_represent_post_code_title',
  address: 'activity_customer_info_page_represent_address_title',
} as const;
const RECIPIENT_FIELDS = { name: 'activity_customer_info_page_recipient_name_title', ...CONTACT_FIELDS } as const;
const QUESTION = names('Food or other needs', '飲食或其他需求', '食事などのご要望', '식사 등 요청 사항');
const CLOSED = names(
  'These details can’t be changed any more.',
  '這份旅客資料表已關閉。',
  'この旅行者情報は、もう変更できません。',
  '이 여행자 정보는 더 이상 변경할 수 없습니다.',
);

type Fields = Record<string, unknown>;

/** Judged by the order's own token: whoever has the mail may fill it in, logged in or not. */
function findCollection({ db, params, query }: Call): Order | undefined {
  const order = db.orders.get(params.id);
  const { token, expiredTime = '' } = order?.infoCollection ?? {};
  // The stored time is read as UTC+8: "2030-05-01 18:00" becomes 2030-05-01T18:00:00+08:00, which
  // is 10:00 UTC. Without a time the parse gives NaN, every comparison with it is false, and the
  // form stays closed.
  const isOpen = now(db) < Date.parse(`${expiredTime.replace(' ', 'T')}:00+08:00`);
  // The token must exist before it is compared, or an order without one would match a request
  // without one.
  return token && token === query.token && isOpen && isAhead(db, order!) ? order : undefined;
}

function isAhead(db: Db, order: Order): boolean {
  return ['deposit', 'unpaid', 'success'].includes(orderStatus(db, order));
}

/**
 * Saved guests come first, then the consumers of the order form. If that list is empty, there is
 * one blank traveller for each guest in the bill: [[a, b], [c]] gives three. The number and order
 * must be the same when the form is drawn and when it is taken, since inputs are matched by index.
 */
function travellersOf({ infoCollection, form, bill }: Order): Fields[] {
  const known = (infoCollection?.guests as Fields[] | undefined) ?? form.consumers ?? [];
  return known.length > 0 ? known : bill.sale.guests.flat().map(() => ({}));
}

function inputs(prefix: string, labels: Record<string, TextKey>, locale: Locale, values: Fields = {}): string {
  return Object.entries(labels)
    .map(([field, label]) => {
      const name = `${prefix}.${field}`;
      const value = escapeHtml(String(values[field] ?? ''));
      return `<p><label>${say(label, locale)}<br><input id="${name}" name="${name}" value="${value}"></label></p>`;
    })
    .join('');
}

/** The app's own button names the agency's language, not the guest's. */
function collectionLocale({ params, query, headers }: Call): Locale {
  // An app language that isn't found falls back to the one in the path.
  return (query.isFrom === 'app' && findLocale(headers['accept-language'])) || readLocale(params.locale);
}

function collectionForm(call: Call) {
  const locale = collectionLocale(call);
  const order = findCollection(call);
  if (!order) return sorry(CLOSED[locale], locale);
  const travellers = travellersOf(order);
  const { representative, recipient, others } = order.infoCollection as Record<string, Fields | undefined>;
  const answer = (others as { answer?: string }[] | undefined)?.[0]?.answer ?? '';
  const title = say('activity_customer_info_page_guest_info_title', locale);
  return sitePage(
    title,
    `<form method="post">
${travellers.map((traveller, index) => `<h2>${title} ${index + 1}</h2>${inputs(`guest${index}`, TRAVELLER_FIELDS, locale, traveller)}`).join('\n')}
<h2>${say('order_customer_info_title_represent', locale)}</h2>${inputs('representative', CONTACT_FIELDS, locale, representative)}
<h2>${say('order_customer_info_title_recipient', locale)}</h2>${inputs('recipient', RECIPIENT_FIELDS, locale, recipient)}
<h2>${say('activity_customer_info_page_others_title', locale)}</h2><p><label>${QUESTION[locale]}<br><input id="question" name="question" value="${escapeHtml(answer)}"></label></p>
<button id="save">${say('customer_platform_btn_save', locale)}</button>
</form>`,
    locale,
  );
}

function takeCollection(call: Call) {
  const locale = collectionLocale(call);
  const order = findCollection(call);
  if (!order) return sorry(CLOSED[locale], locale);
  // Looks up the flat names that inputs() wrote, such as `guest0.lastName`. A field that wasn't
  // sent is saved as an empty text.
  const read = (prefix: string, labels: Record<string, TextKey>) =>
    Object.fromEntries(Object.keys(labels).map((field) => [field, String(call.body[`${prefix}.${field}`] ?? '')]));
  // Assigning into the existing object keeps its token and expiredTime, so the same link can be
  // used again until it closes. Each traveller is spread first: fields that the form doesn't show
  // survive, and posted ones replace the old.
  Object.assign(order.infoCollection!, {
    isFinished: true,
    guests: travellersOf(order).map((traveller, index) => ({
      ...traveller,
      ...read(`guest${index}`, TRAVELLER_FIELDS),
      roomIndex: 0,
    })),
    representative: { consumerIndex: 0, ...read('representative', CONTACT_FIELDS) },
    isNeedRecipient: true,
    recipient: read('recipient', RECIPIENT_FIELDS),
    isNeedCustomQuestions: true,
    others: [{ question: QUESTION[locale], answer: String(call.body.question ?? '') }],
  });
  const title = say('activity_customer_info_page_guest_info_title', locale);
  return sitePage(
    title,
    `<p id="saved">${say('customer_platform_flash_notice_successfully_save', locale)}</p>`,
    locale,
  );
}

export const formRoutes: Routes = {
  'GET /site/:locale/review/write': reviewForm,
  'POST /site/:locale/review/write': takeReview,
  'GET /site/:locale/review/messages': messagePage,
  'GET /site/:locale/orders/:id/info-collection/edit': collectionForm,
  'POST /site/:locale/orders/:id/info-collection/edit': takeCollection,
};
