import assert from 'node:assert/strict';

import { journey } from './journey.ts';

journey(
  'a guest reads what a cancellation costs before booking',
  { locale: 'en-US', now: '2031-03-03T02:00:00Z' },
  async ({ start, shown }) => {
    await start('orvane://view/1001');
    await shown('room-more-12').click();
    await shown('rateplan-12-124').getByText('Change dates').click();
    await shown('calendar-day-2031-03-20').click();
    await shown('calendar-day-2031-03-23').click();
    await shown('destination-select-btn').click();

    await shown('room-more-12').click();
    await shown('rateplan-12-121').getByText('1 room / 3 nights').waitFor();
    await shown('rateplan-12-121').getByRole('link').first().click();
    const terms = await shown('cancellation-policy-screen').innerText();
    assert.match(terms, /100% refund\s+03\/\d\d, \d\d:\d\d \(Deadline, your time: UTC\+8\)/);
    assert.match(terms, /Cancellation fee deducted: 50%.*No refund\s+03\/20 \(First day, local time: UTC\+8\)/s);
  },
);
