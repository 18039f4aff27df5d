import assert from 'node:assert/strict';

import { journey } from './journey.ts';
import { leaveUntil } from './leaveUntil.ts';

journey(
  'after two nights the app goes on with today',
  { locale: 'en-US', now: '2031-03-03T02:00:00Z' },
  async (guest) => {
    const { page, backend, start, openLink, shown } = guest;
    await start('https://www.orvane.test/en-us/view/taiwan/taipei-city/1001/?check_in_date=2031-03-20');
    await shown('date-trigger-btn').first().click();
    await shown('calendar-day-2031-03-20').waitFor();
    await page.goBack();
    await shown('room-more-12').click();
    await shown('rateplan-12-121').getByTestId('plan-book-btn').click();
    for (const [field, text] of Object.entries({
      'contact-firstName': 'Ann',
      'contact-lastName': 'Lee',
      'contact-phoneNumber': '912345678',
      'contact-email': 'ann@example.test',
      'contact-emailConfirm': 'ann@example.test',
      'check-password': 'secret-12',
    })) {
      await shown(field).fill(text);
    }
    await shown('check-next-step').click();
    await shown('check-in-time').click();
    await page.getByTestId('picker-16:00-2').click();
    await shown('acceptTerms1').click();
    await shown('acceptTerms2').click();

    // The server keeps no price for so long, and the phone wakes up before its network does.
    await page.route('**/order/preview', (route) => route.abort(), { times: 4 });
    page.on('requestfailed', () => page.clock.fastForward(5000));
    await Promise.all([page.waitForResponse(/order\/preview/), leaveUntil(guest, '2031-03-05T02:00:00Z')]);
    await shown('check-submit').click();
    await shown('payment-submit').waitFor();

    // The dates of this search are still to come, and stay. A night later than them it begins with tomorrow.
    await openLink('orvane://list/tw/taipei-city/city/taipei-city');
    await shown('header-search-bar').getByText('03/20').waitFor();
    await shown('result-text').waitFor();
    await shown('header-search-bar').click();
    await shown('search-modal-search-btn').click();
    await shown('result-text').waitFor();
    await leaveUntil(guest, '2031-03-21T02:00:00Z');
    await shown('header-search-bar').getByText('03/22').waitFor();
    await shown(/^bnb-card-/)
      .first()
      .waitFor();
    assert.equal((await backend.log('/web-api/v1/bnbs/search')).at(-1)?.query.checkInDate, '2031-03-22');
    await openLink(
      'https://www.orvane.test/en-us/list/tw/taipei-city/city/taipei-city/?check_in_date=2031-03-20&adult=2',
    );
    await shown('header-search-bar').getByText('03/22 (Sa) - 03/23 (Su), 1 room, 2 guests').waitFor();

    // Guests may still arrive today.
    await shown('header-search-bar').click();
    await shown('search-modal-date').click();
    await shown('calendar-day-2031-03-21').click();
    await shown('calendar-day-2031-03-22').click();
    await shown('date-range-text').getByText('2031/03/21').waitFor();
  },
);
