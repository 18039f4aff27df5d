/*
 * Checks what a stay's checkout keeps and what it drops when something changes halfway: a login, a
 * step back, a look at another currency, or a login that has expired. The journeys work through
 * the two steps of the form, personal details first and rooms and terms second, and go back and
 * forth between them. Where the login matters from the start, logInAsMei runs before the stay is
 * opened by link, so that the checkout begins as a member's.
 */
import assert from 'node:assert/strict';

import { journey } from './journey.ts';
import { logInAsMei } from './logIn.ts';

journey(
  'a visitor books two rooms, logs in on the way and loses nothing that was typed',
  { locale: 'en-US', now: '2031-03-03T02:00:00Z' },
  async ({ start, shown, page, backend }) => {
    // Three adults and children of 5 and 3 make five guests for two rooms, so they have to be
    // spread by hand on the second step.
    const search = 'check_in_date=2031-04-07&check_out_date=2031-04-09&adult=3&childAges=5,3&quantity=2';
    await start(`https://www.orvane.test/en-us/view/taiwan/taipei/1001/?${search}`);
    await shown('room-more-12').click();
    await shown('rateplan-12-121').getByTestId('plan-book-btn').click();

    await page.getByText('Includes taxes').waitFor();
    await shown('check-next-step').click();
    await page.getByText('Required').first().waitFor();
    // Typing key by key makes the form handle the blank after Mary while it is the last character.
    // A field that trimmed as it went would end up with MaryAnn, which a single `fill` would not
    // reveal.
    await shown('contact-firstName').pressSequentially('Mary Ann');
    assert.equal(await shown('contact-firstName').inputValue(), 'Mary Ann');
    await shown('check-messaging-app').click();
    await page.getByText('WhatsApp').click();
    await shown('check-messaging-id').fill('+886912345678');

    // The member's own details take the place of the visitor's.
    await shown('check-login').click();
    await shown('login-email').fill('bo@example.test');
    await shown('login-password').fill('orvane-test');
    await shown('login-submit').click();
    await shown('check-login-notice').waitFor({ state: 'detached' });
    // The login replaces the name Mary Ann, but the messaging id, typed before it as well, has to
    // stay.
    assert.equal(await shown('contact-firstName').inputValue(), 'Bo');
    assert.equal(await shown('check-messaging-id').inputValue(), '+886912345678');
    await shown('check-next-step').click();

    // Submitted with guests not yet in a room, the order is held back by an error, which goes as
    // soon as another adult has been placed.
    await shown('check-submit').click();
    await shown('check-rooms-error').waitFor();
    await shown('room-0-adult-plus').click();
    await shown('check-rooms-error').waitFor({ state: 'detached' });
    // The children are told apart by index: the one of 5 goes to the first room, the one of 3 to
    // the second.
    await shown('room-0-child-0').click();
    await shown('room-1-child-1').click();
    await shown('check-special-request').fill('A cot, please');

    // The rooms are still filled after a look at the first step.
    await shown('check-previous-step').click();
    await shown('check-next-step').click();
    await page.getByText('Room : 3 guests (Room is full)').waitFor();
    // Nobody may be left over after the way back and forth; had the rooms been reset, this counter
    // would be there again.
    assert.equal(await shown('check-remaining-people').count(), 0);

    await shown('check-in-time').click();
    await page.getByText('16:30').click();
    await shown('acceptTerms1').click();
    await shown('acceptTerms2').click();
    await shown('check-submit').click();
    // This journey does not wait for the payment screen, so the log may still be empty when first
    // read. It is read again until the order has arrived.
    let orders: Awaited<ReturnType<typeof backend.log>> = [];
    while (orders.length === 0) {
      // The log also holds requests such as /order/preview, hence the check of method and path
      // ending.
      orders = (await backend.log('/web-api/v1/order')).filter(
        ({ method, path }) => method === 'POST' && path.endsWith('/order'),
      );
    }
    const { resident, specialRequests, checkInTime } = orders[0]!.body as Record<string, Record<string, string>>;
    // One value from each stage: the name from the login, the id from before it, and the request
    // and the time from the second step.
    assert.deepEqual(
      [resident?.firstName, resident?.instantMessageId, specialRequests, checkInTime],
      ['Bo', '+886912345678', 'A cot, please', '16:30'],
    );
  },
);

// The subsidy takes 1,300 off, from TWD 2,790 to TWD 1,490. After a link that switches to USD the
// full price must be back, and the form must still let the member go on.
journey(
  'a travel subsidy that another currency rules out is off the price and holds nothing up',
  { now: '2031-03-03T02:00:00Z' },
  async (guest) => {
    const { shown, page, openLink } = guest;
    await logInAsMei(guest);
    await openLink(
      'https://www.orvane.test/zh-tw/view/taiwan/kaohsiung/1015/?check_in_date=2031-04-07&check_out_date=2031-04-08&adult=2&quantity=1',
    );
    await shown('plan-book-btn').first().click();
    await shown('check-total-price').getByText('TWD 2,790').waitFor();
    await shown('subsidy-radio-2').click();
    await shown('check-total-price').getByText('TWD 1,490').waitFor();

    // The link opens another stay on top of the checkout, so going back returns to the same form
    // rather than to a new one.
    await openLink('https://www.orvane.test/zh-tw/view/taiwan/taipei/1001/?currency=USD');
    await shown('room-more-12').waitFor();
    await page.goBack();
    await shown('check-total-price').getByText('TWD 2,790').waitFor();
    // The step is taken twice, with a return between, to show that the dropped subsidy blocks
    // neither the first pass nor a later one.
    await shown('check-next-step').click();
    await shown('check-previous-step').click();
    await shown('check-next-step').click();
    await shown('check-submit').waitFor();
  },
);

journey(
  'a member whose login has expired is shown what a visitor still has to fill in',
  { locale: 'en-US', now: '2031-03-03T02:00:00Z' },
  async (guest) => {
    const { shown, page, openLink, backend } = guest;
    await logInAsMei(guest);
    await openLink(
      'https://www.orvane.test/en-us/view/taiwan/taipei/1001/?check_in_date=2031-04-07&check_out_date=2031-04-09&adult=2&quantity=1',
    );
    await shown('room-more-12').click();
    await shown('rateplan-12-121').getByTestId('plan-book-btn').click();
    await page.getByText('Includes taxes').filter({ visible: true }).first().waitFor();

    // Emptying the tokens on the server makes the login invalid while the app still takes the
    // guest for a member. It learns of it from the requests that follow.
    await backend.put('tokens', []);
    await shown('check-next-step').click();
    // The app is already on its way to the second step, where the password field of the first is
    // in the DOM but need not be visible. Hence the wait for `attached`.
    await page.getByTestId('check-password').waitFor({ state: 'attached' });
    // Submitting must lead back to the personal details, where the password is now visible and the
    // empty fields are marked.
    await shown('check-submit').click();
    await shown('check-password').waitFor();
    await shown('personal-info').getByText('Required').first().waitFor();
  },
);
