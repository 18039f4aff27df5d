import type { Locale } from '../basics.ts';
import { now } from '../clock.ts';
import type { Db, Order } from '../db.ts';
import { nextId } from '../engine/members.ts';
import { orderStatus } from '../engine/orderStatus.ts';
import { Answer, type Call, escapeHtml, findMember, type Routes } from '../http.ts';
import { names, readLocale, sameEverywhere } from '../locales.ts';
import { say } from '../texts.ts';
import { TELL } from './gateway.ts';
import { sitePage } from './site.ts';

const REVIEW_TAGS = ['tag_location', 'tag_view', 'tag_meal', 'tag_park', 'tag_shopping', 'tag_facility'] as const;
const NOT_NOW = names(
  'This booking can’t be reviewed now.',
  '這筆訂單目前無法撰寫評價。',
  'この予約の口コミは、現在投稿できません。',
  '지금은 이 예약의 후기를 작성할 수 없습니다.',
);

function sorry(text: string, locale?: Locale) {
  return sitePage('Orvane', `<p id="sorry">${escapeHtml(text)}</p>`, locale);
}

/** The order, when the one who asks may review it now. */
function findReviewable({ db, query }: Call): Order | undefined {
  const order = db.orders.get(query.orderId ?? '');
  const isOwn = order !== undefined && findMember(db, query.memberToken)?.id === order.memberId;
  return isOwn && orderStatus(db, order) === 'past' && !order.isReviewed ? order : undefined;
}

function reviewForm(call: Call) {
  const locale = readLocale(call.params.locale);
  const order = findReviewable(call);
  if (!order) return sorry(NOT_NOW[locale], locale);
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
  if (!order || !(rating >= 1 && rating <= 5)) return sorry(NOT_NOW[locale], locale);
  const id = nextId(db.reviews.keys());
  const member = db.members.get(String(order.memberId))!;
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
  order.isReviewed = true;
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
  );
}

const TRAVELLER_FIELDS = {
  lastNameCh: '中文姓',
  firstNameCh: '中文名',
  lastName: '英文姓',
  firstName: '英文名',
  birthDate: '生日',
  nationalIdNumber: '身分證字號',
  passportNumber: '護照號碼',
  passportPlaceOfBirth: '出生地',
  passportIssueDate: '護照發照日',
  passportValidity: '護照效期',
};
const CONTACT_FIELDS = { phoneNumber: '電話', postalCode: '郵遞區號', address: '地址' };
const QUESTION = '飲食或其他需求';

type Fields = Record<string, unknown>;

/** Judged by the order's own token: whoever has the mail may fill it in, logged in or not. */
function findCollection({ db, params, query }: Call): Order | undefined {
  const order = db.orders.get(params.id);
  const { token, expiredTime = '' } = order?.infoCollection ?? {};
  const isOpen = now(db) < Date.parse(`${expiredTime.replace(' ', 'T')}:00+08:00`);
  return token && token === query.token && isOpen && isAhead(db, order!) ? order : undefined;
}

function isAhead(db: Db, order: Order): boolean {
  return ['deposit', 'unpaid', 'success'].includes(orderStatus(db, order));
}

function travellersOf({ infoCollection, form, bill }: Order): Fields[] {
  const known = (infoCollection?.guests as Fields[] | undefined) ?? form.consumers ?? [];
  return known.length > 0 ? known : bill.sale.guests.flat().map(() => ({}));
}

function inputs(prefix: string, labels: Record<string, string>, values: Fields = {}): string {
  return Object.entries(labels)
    .map(([field, label]) => {
      const name = `${prefix}.${field}`;
      const value = escapeHtml(String(values[field] ?? ''));
      return `<p><label>${label}<br><input id="${name}" name="${name}" value="${value}"></label></p>`;
    })
    .join('');
}

function collectionForm(call: Call) {
  const order = findCollection(call);
  if (!order) return sorry('這份旅客資料表已關閉。');
  const travellers = travellersOf(order);
  const { representative, recipient, others } = order.infoCollection as Record<string, Fields | undefined>;
  const answer = (others as { answer?: string }[] | undefined)?.[0]?.answer ?? '';
  return sitePage(
    '旅客資料',
    `<form method="post">
${travellers.map((traveller, index) => `<h2>旅客 ${index + 1}</h2>${inputs(`guest${index}`, TRAVELLER_FIELDS, traveller)}`).join('\n')}
<h2>代表人</h2>${inputs('representative', CONTACT_FIELDS, representative)}
<h2>收件人</h2>${inputs('recipient', { name: '姓名', ...CONTACT_FIELDS }, recipient)}
<h2>${QUESTION}</h2><p><input id="question" name="question" value="${escapeHtml(answer)}"></p>
<button id="save">儲存</button>
</form>`,
  );
}

function takeCollection(call: Call) {
  const order = findCollection(call);
  if (!order) return sorry('這份旅客資料表已關閉。');
  const read = (prefix: string, labels: Record<string, string>) =>
    Object.fromEntries(Object.keys(labels).map((field) => [field, String(call.body[`${prefix}.${field}`] ?? '')]));
  Object.assign(order.infoCollection!, {
    isFinished: true,
    guests: travellersOf(order).map((traveller, index) => ({
      ...traveller,
      ...read(`guest${index}`, TRAVELLER_FIELDS),
      roomIndex: 0,
    })),
    representative: { consumerIndex: 0, ...read('representative', CONTACT_FIELDS) },
    isNeedRecipient: true,
    recipient: read('recipient', { name: '', ...CONTACT_FIELDS }),
    isNeedCustomQuestions: true,
    others: [{ question: QUESTION, answer: String(call.body.question ?? '') }],
  });
  return sitePage('旅客資料', '<p id="saved">已儲存，感謝您。</p>');
}

export const formRoutes: Routes = {
  'GET /site/:locale/review/write': reviewForm,
  'POST /site/:locale/review/write': takeReview,
  'GET /site/:locale/review/messages': messagePage,
  'GET /site/:locale/orders/:id/info-collection/edit': collectionForm,
  'POST /site/:locale/orders/:id/info-collection/edit': takeCollection,
};
