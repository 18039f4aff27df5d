/*
 * Takes guests through booking forms for activities, an add-on and a partner stay, and compares
 * the order request that leaves the app with what was typed. A journey opens a product, chooses a
 * plan, then logs in or fills in a purchaser, answers the questions and ends in placeOrder, which
 * hands back the body of the request for the assertions. The helpers take the whole guest, so they
 * work on the same page and backend log as the journey that calls them. Their order matters:
 * placeOrder needs the step with the terms and the submit button to be showing already.
 */
import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';

/**
 * The partner stay below runs from 2031-04-07 to 2031-04-09, five weeks after this moment. Moved
 * beyond those dates, it would have that journey ask for nights that are over.
 */
const now = '2031-03-03T02:00:00Z';

/**
 * Logs in from within the open checkout, so the form that was already on screen is the one that
 * goes on.
 */
async function logIn({ shown }: Guest) {
  await shown('check-login').click();
  await shown('login-email').fill('mei@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  // The press on submit returns before the login has gone through. Waiting until the notice has
  // left the DOM keeps the caller from filling in a form that still treats the guest as a visitor.
  await shown('check-login-notice').waitFor({ state: 'detached' });
}

/** Takes an entry of a list that a box opens. */
async function choose({ shown, page }: Guest, box: string, entry: string | RegExp) {
  // The entries are looked for across the page, not inside the box, so the box has to be opened
  // first.
  await shown(box).click();
  // The same text can stand elsewhere on the page or in hidden lists. Hidden matches are dropped
  // and the last of the rest in document order is taken. For a RegExp, Playwright ignores `exact`,
  // so such an entry needs its own anchors.
  await page.getByText(entry, { exact: true }).filter({ visible: true }).last().click();
}

/**
 * Accepts both terms, submits, and returns the body of the order request as the backend logged it.
 * Other boxes that a product asks for, such as customer policies, must have been ticked by the
 * caller.
 */
async function placeOrder({ shown, backend }: Guest) {
  // Their titles hold links.
  for (const terms of ['acceptTerms1', 'acceptTerms2']) await shown(terms).click({ position: { x: 24, y: 24 } });
  // The payment screen follows a taken order, so once it shows, the request is sure to be in the
  // log.
  await shown('check-submit').click();
  await shown('payment').waitFor();
  const sent = await backend.log('/web-api/v1/order');
  // The path must end in /order or /upselling, which keeps /order/preview out. The first match
  // wins, so a journey that ordered twice would get its earlier order here.
  const order = sent.find(({ method, path }) => method === 'POST' && /\/(order|upselling)$/.test(path));
  // Without a matching request `order` is undefined and reading its body throws, which fails the
  // journey. The cast checks nothing; the assertions of the callers do.
  return order!.body as Record<string, unknown>;
}

// Covers a form with questions per guest and per order, for two guests indexed 0 and 1. The first
// part fills and saves the travellers, the second answers for the whole order, and the end
// compares both halves of `checkCustomer`.
journey(
  'a member answers all that a supplier asks, and the order says it as it was answered',
  { now },
  async (guest) => {
    const { start, shown, page, backend } = guest;
    await start('orvane://activity/5006');
    await shown('activity-plan-select-btn-50061').click();
    await shown('package-quantity-plus').click();
    await shown('activity-plan-book-btn-50061').click();
    await shown('guests-1').waitFor();
    await logIn(guest);

    // The lists of saved travellers depend on the login just before; the visitor's journey further
    // down asserts that a visitor has none.
    await choose(guest, 'apply-traveller-0', '林安安');
    await choose(guest, 'apply-traveller-1', 'BABA KENJI');
    // What is still missing shows as soon as the guest is to be kept.
    await shown('save-traveller-1').click();
    // The chosen traveller lacks the name in Chinese characters, so the first save is refused and
    // the missing fields are marked instead.
    await shown('guests-1').getByText('必填').first().waitFor();
    await shown('check-guests.1.lastNameCh').fill('馬場');
    await shown('check-guests.1.firstNameCh').fill('健二');
    // The two guests answer the same question differently, which shows up a mix-up of indexes:
    // radio 1 of guest 0 must arrive as 是 and radio 2 of guest 1 as 否.
    await shown('check-guests.0.customQuestions.0.answer-radio-1').click();
    await shown('check-guests.1.customQuestions.0.answer-radio-2').click();
    await shown('save-traveller-1').click();
    await page.getByText('旅客資料已更新').waitFor();
    // Read from the backend's own record, this proves that saving changed the stored traveller and
    // not just the form.
    assert.equal((await backend.read<{ lastNameCh: string }>('travellers/2')).lastNameCh, '馬場');

    await shown('contact-phoneNumber-country').click();
    await page.getByText('Japan (+81)').click();
    await shown('contact-phoneNumber').fill('9012345678');
    // The box sets isSamePurchaser, yet the number typed after it still counts: the purchaser's
    // ends in 78, and the order must carry the one ending in 71, with +81 in front and without the
    // invisible direction marks around it.
    await shown('check-same-purchaser').click();
    // So an iPhone copies a number out of its contacts.
    await shown('check-contactInformation.phoneNumber').fill('\u202d9012345671\u202c');
    await choose(guest, 'check-contactInformation.sns.type', 'WeChat');
    await shown('check-contactInformation.sns.id').fill('mei-wechat');
    await shown('check-guide-language-radio-3').click();
    // The time is chosen before the place, then changed once a place is set. That second choice
    // takes the place away again, so the form has to ask for it anew.
    await choose(guest, 'check-pickUpLocation.time', '08:30');
    await choose(guest, 'check-pickUpLocation.location', '台北車站東三門');
    await choose(guest, 'check-pickUpLocation.time', '09:00');
    // Two options of one question are ticked, and the order carries them as a single string joined
    // by a comma, 書畫,玉器.
    await shown('check-customQuestions.0.answer-1').click();
    await shown('check-customQuestions.0.answer-0').click();
    // The blank at the end is part of the test: free text must reach the order untouched, so the
    // expected answer ends in a blank too.
    await shown('check-customQuestions.1.answer').fill('帶嬰兒車 ');
    await shown('check-next-step').click();

    // The place was not served at the later time, and the way home is still open.
    assert.equal(await page.getByText('請選擇', { exact: true }).filter({ visible: true }).count(), 3);
    await choose(guest, 'check-pickUpLocation.location', '士林捷運站 1 號出口');
    // Hour and minute are separate boxes here but one value in the order: 18 and 05 become 18:05,
    // with the leading zero kept.
    await choose(guest, 'check-dropOffLocation.hour', '18');
    await choose(guest, 'check-dropOffLocation.minute', '05');
    await choose(guest, 'check-dropOffLocation.location', '士林夜市');
    await shown('check-next-step').click();
    await shown('check-submit').waitFor();
    // The second step repeats the guests, so the name added to the saved traveller must show up
    // there as well.
    await shown('guest-1').getByText('馬場').waitFor();
    await shown('check-consumer-info').click();
    await shown('checkCustomerPolicies.0.isAccepted').click();
    await shown('checkCustomerPolicies.1.isAccepted').click();

    const { checkCustomer } = (await placeOrder(guest)) as {
      checkCustomer: { guests: Record<string, unknown>[]; order: Record<string, unknown> };
    };
    // Gender and birth date were never typed in this journey; they come along with the chosen
    // travellers. Just these four fields are picked out, so further fields of a guest would not
    // fail the comparison.
    assert.deepEqual(
      checkCustomer.guests.map(({ lastNameCh, gender, birthDate, customQuestions }) => [
        lastNameCh,
        gender,
        birthDate,
        customQuestions,
      ]),
      [
        ['林', 0, '1990/05/14', [{ question: '是否吃素？', answer: '是' }]],
        ['馬場', 1, '1988/11/02', [{ question: '是否吃素？', answer: '否' }]],
      ],
    );
    // The whole object is compared strictly, so an additional or missing key fails too. Choices go
    // out as their ids: WeChat as type '3', the guide's language as languageId 3.
    assert.deepEqual(checkCustomer.order, {
      contactInformation: {
        isSamePurchaser: true,
        firstName: 'Mei',
        lastName: 'Lin',
        email: 'mei@example.test',
        phoneNumber: '+81 9012345671',
        sns: { type: '3', id: 'mei-wechat' },
      },
      tourGuideLanguage: { languageId: 3 },
      pickUpLocation: { time: '09:00', location: '士林捷運站 1 號出口' },
      dropOffLocation: { time: '18:05', location: '士林夜市' },
      customQuestions: [
        { question: '想先看哪個展區？', answer: '書畫,玉器' },
        { question: '還想告訴導覽員什麼？', answer: '帶嬰兒車 ' },
      ],
    });
  },
);

// Orders an activity that hangs on an earlier order, named by parentOrderId in the address, and
// gets past a failing country list and two failing checks of that parent order.
journey('an add-on is ordered with what its guests were asked', { now }, async (guest) => {
  const { start, shown, backend, page } = guest;
  // The questions are changed before the app starts, so that the form is built from them and not
  // from what the product asked before.
  await backend.patch('products/5007', {
    customerFields: {
      guestFields: [{ id: 1, options: [2, 4] }],
      orderFields: [{ id: 5, options: [{ type: 'quiz', title: '身高' }] }],
    },
  });
  // The app has a list of its own where the server's doesn't come.
  await backend.next({ path: '/web-api/v1/configuration/country', status: 400 });
  await start('https://www.orvane.test/zh-tw/activity/5007?parentOrderId=T00000013');
  await shown('activity-plan-select-btn-50071').click();
  await shown('activity-plan-book-btn-50071').click();
  await shown('guests-0').waitFor();
  await logIn(guest);
  await shown('check-guests.0.lastName').fill('LEE');
  await shown('check-guests.0.firstName').fill('ANN');
  // Filling in the name brings up a hint with a mask over the form. It has to be pressed away
  // before the country box can be reached.
  await shown('passport-hint-popover-mask').click();
  await choose(guest, 'check-guests.0.countryCode', '日本');
  await shown('check-customQuestions.0.answer').fill('168');
  // A request that gets lost, or makes the server stumble, costs the guest no more than another press.
  await page.route('**/validate-parent-order', (route) => route.abort(), { times: 1 });
  // The two failures come one after the other. The route drops the first request before it reaches
  // the backend, so this queued 500 is still there for the second press, and the third gets a real
  // answer.
  await backend.next({ path: '/web-api/v1/order/validate-parent-order', status: 500 });
  // Each failure ends in a dialog that must be confirmed before the button can be pressed again.
  // The loop variable merely names the two rounds.
  for (const _ of ['lost', 'stumbled']) {
    await shown('check-next-step').click();
    await page.getByText('確定', { exact: true }).filter({ visible: true }).click();
  }
  await shown('check-next-step').click();
  await shown('check-consumer-info').click();

  const { checkCustomer } = await placeOrder(guest);
  // A partial comparison: what the order holds besides these fields is left open. 日本 arrives as JP
  // although the server's country list was refused.
  assert.partialDeepStrictEqual(checkCustomer, {
    guests: [{ lastName: 'LEE', firstName: 'ANN', countryCode: 'JP' }],
    order: { customQuestions: [{ question: '身高', answer: '168' }] },
  });
});

/**
 * Fills in what a visitor has to give and a member does not, including the email twice and a
 * password. The phone's country is left as preset, which the partner stay shows to be +886.
 */
async function fillPurchaser({ shown }: Guest) {
  await shown('contact-firstName').fill('Ann');
  await shown('contact-lastName').fill('Lee');
  await shown('contact-phoneNumber').fill('912345678');
  await shown('contact-email').fill('ann@work.test');
  await shown('contact-emailConfirm').fill('ann@work.test');
  await shown('check-password').fill('secret-12');
}

journey('a visitor names everybody who comes along to an activity', { now }, async (guest) => {
  const { start, shown, page } = guest;
  await start('orvane://activity/5002');
  await shown('activity-plan-select-btn-50021').click();
  await shown('activity-plan-book-btn-50021').click();
  await fillPurchaser(guest);
  // The count is read at once, without waiting. It is meaningful here because the form has just
  // been filled in and is therefore rendered.
  assert.equal(await shown('apply-traveller-0').count(), 0);
  await shown('check-next-step').click();
  await shown('consumers-0').getByText('請選擇', { exact: true }).first().waitFor();
  // A name in Chinese characters is refused in this field. The loop below writes over it, since
  // `fill` replaces what is there.
  await shown('check-consumers.0.lastName').fill('李');
  await shown('consumers-0').getByText('請以英文字母輸入姓氏，並省略重音符號與撇號').waitFor();

  // The first name ends in a blank that must not reach the order, unlike the blank in the free
  // text of the member's journey.
  for (const [index, firstName] of ['MARY ANN ', 'TOM'].entries()) {
    await shown(`check-consumers.${index}.lastName`).fill('LEE');
    await shown(`check-consumers.${index}.firstName`).fill(firstName);
    await shown('passport-hint-popover-mask').click();
    await shown(`check-consumers.${index}.birthDate`).click();
    await shown('date-picker-input').fill('2001-02-03');
    await page.getByText('確定', { exact: true }).click();
    await choose(guest, `check-consumers.${index}.countryCode`, '日本');
    // The number of the radio is not the value sent: radio 2 for index 0 becomes gender '0', radio
    // 1 for index 1 becomes '1'.
    await shown(`check-consumers.${index}.gender-radio-${index === 0 ? 2 : 1}`).click();
  }
  await shown('check-next-step').click();
  // Playwright evens out white space when it matches text, so this would pass with the blank still
  // there. That it was cut off is proved by the comparison of the order.
  await shown('consumer-0').getByText('MARY ANN', { exact: true }).waitFor();
  await shown('check-consumer-info').click();

  const { consumers } = await placeOrder(guest);
  const both = { lastName: 'LEE', birthDate: '2001/02/03', countryCode: 'JP' };
  // The date typed as 2001-02-03 is expected with slashes, as the order writes dates.
  assert.deepEqual(consumers, [
    { ...both, firstName: 'MARY ANN', gender: '0' },
    { ...both, firstName: 'TOM', gender: '1' },
  ]);
});

// Two rooms need two names. The booker is shown as answering for the first room, then replaced by
// somebody else, and the order must list the replacement.
journey('a partner stay knows who answers for each room', { now, locale: 'en-US' }, async (guest) => {
  const { start, shown, page } = guest;
  // Three adults in two rooms come out as two in room 0, which is checked on the second step, and
  // so one in room 1.
  const search = 'check_in_date=2031-04-07&check_out_date=2031-04-09&adult=3&quantity=2';
  await start(`https://www.orvane.test/en-us/view/taiwan/tainan/1003/?${search}`);
  await shown('rateplan-1031-10311').getByTestId('plan-book-btn').click();
  await fillPurchaser(guest);
  await shown('resident-booker').getByText('+886912345678').waitFor();

  await shown('resident-rewrite-radio-2').click();
  await shown('contact-residents.0.firstName').fill('Tom');
  await shown('contact-residents.0.lastName').fill('Ray');
  await shown('contact-residents.0.phoneNumber.number-country').click();
  await page.getByText('Japan (+81)').click();
  await shown('contact-residents.0.phoneNumber.number').fill('9012345678');
  await shown('contact-residents.0.email').fill('tom@work.test');
  // One letter differs from the address above, so the next step must be refused until the repeated
  // email is put right.
  await shown('contact-residents.0.emailCheck').fill('tim@work.test');
  // The second room is asked for a name alone, and its entry in `residents` accordingly has no
  // email, mobile or countryCode.
  await shown('check-residents.1.lastName').fill('Kay');
  await shown('check-residents.1.firstName').fill('Una');
  await shown('passport-hint-popover-mask').click();
  await shown('check-next-step').click();
  await shown('resident-0').getByText('Email does not match').waitFor();
  await shown('contact-residents.0.emailCheck').fill('tom@work.test');
  await shown('check-next-step').click();

  await shown('room-0-people').getByText('Adults: 2').waitFor();
  await shown('summary-detail').click();
  await page.getByText('15:00 ~ 22:00').waitFor();
  // Goes back from the summary's details to the checkout, where placeOrder finds the terms.
  await page.goBack();
  const order = await placeOrder(guest);
  assert.deepEqual(order.residents, [
    { firstName: 'Tom', lastName: 'Ray', email: 'tom@work.test', mobile: '+81 9012345678', countryCode: 'JP' },
    { firstName: 'Una', lastName: 'Kay' },
  ]);
  // After the order the details are opened again, and the hours are now written with a weekday.
  // The day of arrival, 2031-04-07, is a Monday.
  await shown('summary-detail').click();
  await page.getByText('15:00 - 22:00 (Mo)').waitFor();
});
