import assert from 'node:assert/strict';

import { journey } from './journey.ts';

const NOW = '2031-03-03T02:00:00Z';

journey(
  'a guest looks at an activity, and its packages and prices follow the chosen day',
  { now: NOW, locale: 'en-US' },
  async ({ page, backend, start, openLink, shown, calls }) => {
    await start('orvane://activity/5001');
    // Activities are sold in Chinese only.
    await shown('package-section').getByText('選擇方案').waitFor();
    await shown('activity-plan-item-50011').first().waitFor();

    await shown('card-filter-2031-03-06').click();
    await shown('activity-plan-select-btn-50012').waitFor();
    const asked = (await backend.log('/web-api/v1/rooms')).at(-1)!.query;
    assert.equal(asked.checkInDate, '2031-03-06');

    // The round button that moves the row on may come to lie over this one just as it is pressed.
    while ((await shown('activity-date-picker').count()) === 0) {
      await shown('card-filter-others')
        .click({ timeout: 1000 })
        .catch(() => undefined);
      await page.waitForTimeout(500);
    }
    await shown('activity-date-picker').getByText('幣值：TWD').waitFor();
    await shown('calendar-day-2031-03-20').click();
    await shown('card-filter-2031-03-20').waitFor();

    await shown('activity-plan-info-50011').first().click();
    await shown('activity-info').getByText('退訂政策').waitFor();
    await page.goBack();

    await page.clock.fastForward(31_000);
    await backend.clearLog();
    await shown('dynamicContent0').click();
    await shown('activity-lowest-price').waitFor();
    await shown('activity-bottom-btn').click();
    await shown('activity-bottom-bar').waitFor({ state: 'detached' });
    // The bar takes what the page knows, however old; new prices would move all that lies below the packages.
    assert.deepEqual(await backend.log('/web-api/'), []);

    // The see-through head lies above the solid one.
    await shown('gallery-share-btn').click();
    const [shared] = await calls('share');
    assert.deepEqual(shared!.args, [
      {
        message: '海洋樂園門票 - Orvane',
        url: 'https://www.orvane.test/zh-tw/activity/5001?activityStartDate=2031-03-20',
      },
    ]);
    const names = (await calls('analytics')).map(({ args }) => args[0]);
    assert.equal(names.filter((name) => name === 'View_View_Page_Activity').length, 1);
    assert.ok(names.includes('view_item'));

    // A cruise opened above it has a day of its own.
    const chosenDay = (date: string) => shown(`card-filter-${date}`).and(page.locator('[aria-selected="true"]'));
    await openLink('orvane://cruise/item/9001');
    await chosenDay('2031-03-05').waitFor();
    await page.goBack();
    await chosenDay('2031-03-20').waitFor();
  },
);

journey(
  'an activity that is gone leads home, one that is sold out says so, and one made of parts has a page of its own',
  { now: NOW },
  async ({ page, start, openLink, shown, backend }) => {
    await backend.next({
      path: '/web-api/v1/activity/5007/',
      status: 404,
      body: { status: { code: 'CP08001', msg: 'gone' } },
    });
    await start('orvane://activity/5007');
    await page.getByText('此方案目前無法預訂').waitFor();
    await shown('alert-button-0').click();
    await shown('destination-select-btn').waitFor();

    await openLink('orvane://activity/5004');
    await page.getByText('目前所有方案皆已熱銷一空').waitFor();

    // What could not be read is not sold out.
    await backend.next({ path: '/web-api/v1/activity/5002/schedule', status: 400, times: 9 });
    await openLink('https://www.orvane.test/zh-tw/activity/5002?activityStartDate=2031-03-10');
    await shown('activity-other-date-btn').waitFor();
    while ((await shown('activity-date-picker').count()) === 0) {
      await shown('activity-other-date-btn')
        .click({ timeout: 1000 })
        .catch(() => undefined);
    }
    await shown('activity-date-picker').getByText('發生未預期錯誤').waitFor();
    await backend.next({ path: '/web-api/v1/packages/bookable-dates', status: 400 });
    await openLink('https://www.orvane.test/zh-tw/activity/5001?activityStartDate=2031-03-10');
    await shown('activity-plan-select-btn-50012').waitFor();
    await shown('product-reload-btn').click();
    await shown('card-filter-2031-03-10').waitFor();

    // Old links name activities as stays, which does not tell their kind.
    await openLink('orvane://view/5021');
    await shown('activity-name').getByText('衝浪課程').waitFor();

    // A day that is sold out still leads to the others, also when these have to be asked for again.
    for (const unit of ['spa-japanese', 'spa-western', 'spa-bath'])
      await backend.put(`calendar/${unit}%2F2031-03-07`, { units: 0 });
    await backend.next({ path: '/web-api/v1/packages/bookable-dates', status: 400 });
    await openLink('https://www.orvane.test/zh-tw/activity/5023?activityStartDate=2031-03-07');
    await shown('package-sold-out').waitFor();
    await shown('product-reload-btn').click();
    // A finger could miss the day, since the row still moves to the chosen one.
    await shown('card-filter-2031-03-08').press('Enter');
    await shown('package-module-choose-btn-50231').waitFor();
  },
);
