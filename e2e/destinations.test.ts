/*
 * Chooses destinations in several ways and checks that each search carries the right place. Every
 * journey takes its steps from walkOf, which wraps the guest's page and turns the logged searches
 * into short lines of text. Comparing the whole list of lines shows both a wrong place and a
 * search too many.
 */
import assert from 'node:assert/strict';
import type { Request } from 'playwright-core';

import { type Guest, journey } from './journey.ts';

function walkOf({ backend, shown }: Guest) {
  return {
    shown,
    press: async (...testIds: string[]) => {
      for (const testId of testIds) await shown(testId).click();
    },
    // The typed text can bring several options, so the first one that contains the name is taken.
    typePlace: async (name: string) => {
      await shown('keyword-input').fill(name);
      await shown(/^destination-option-/)
        .filter({ hasText: name })
        .first()
        .click();
    },
    // Gives lines such as "city tw taipei-city 0". Absent parts are dropped, while the offset
    // stays even at the first page, because it is the text "0" and not a number.
    readSearches: async () =>
      (await backend.log('/web-api/v1/bnbs/search')).map(({ query: { type, country, city, area, tags, offset } }) =>
        [type, country, city, area, tags, offset].filter(Boolean).join(' '),
      ),
  };
}

journey('a city of another country replaces the one searched before', { locale: 'en-US' }, async (guest) => {
  const { shown, press, typePlace, readSearches } = walkOf(guest);
  await guest.start();
  await press('destination-select-btn');
  await typePlace('Taipei City');
  await press('next-step-btn', 'quantity-search-btn');
  await shown('stay-list').waitFor();

  await guest.page.goBack();
  await press('home-country-KR');
  await shown('city-777').filter({ hasText: 'Suwon' }).click();
  // Either outcome means that the search was answered. What it found does not matter here.
  await shown('stay-list').or(shown('empty-result')).waitFor();
  // Nothing of Taipei may remain in the second search, neither its city nor its country.
  assert.deepEqual(await readSearches(), ['city tw taipei-city 0', 'area kr gyeonggi_do suwon_si 0']);
});

journey("the search key's late answer gives way to a row chosen meanwhile", { locale: 'en-US' }, async (guest) => {
  const { page } = guest;
  const { shown, press, typePlace, readSearches } = walkOf(guest);
  const held = Promise.withResolvers<void>();
  const isHeld = (request: Request) => `${request.url()}${request.postData()}`.includes('Kaohsiung');
  // Only requests that name Kaohsiung wait for the release, so choosing Taipei City goes on
  // undisturbed in the meantime.
  await page.route('**/search/**', async (route) => {
    if (isHeld(route.request())) await held.promise;
    await route.continue();
  });
  await guest.start();
  await press('destination-select-btn');
  await shown('keyword-input').fill('Kaohsiung');
  await shown('keyword-input').press('Enter');
  await typePlace('Taipei City');
  await shown('next-step-btn').waitFor();
  // Listening starts before the release, or the end of the held request could be missed. The
  // search is pressed after it, when the late answer has had its chance to replace the chosen row.
  const answered = page.waitForEvent('requestfinished', isHeld);
  held.resolve();
  await answered;
  await press('next-step-btn', 'quantity-search-btn');
  await shown('stay-list').waitFor();
  assert.deepEqual(await readSearches(), ['city tw taipei-city 0']);
});

journey('the property page keeps its tag wherever the guest looks', { locale: 'en-US' }, async (guest) => {
  const { shown, press, typePlace, readSearches } = walkOf(guest);
  await guest.start('orvane://property/new-bnb_choice-bnb/country/TW');
  await shown('property-title').filter({ hasText: 'Taiwan | New' }).waitFor();

  await press('header-search-bar', 'search-modal-keyword');
  await typePlace('Taipei City');
  await shown('property-title').filter({ hasText: 'Taipei City | New' }).waitFor();
  await shown('property-list').waitFor();
  await shown('search-modal-keyword').waitFor({ state: 'detached' });
  // Long enough for the list to start again.
  await guest.page.waitForTimeout(1000);
  // The tag new-bnb goes along from the country to the city, and exactly two searches are sent.
  assert.deepEqual(await readSearches(), ['country tw new-bnb 0', 'city tw taipei-city new-bnb 0']);
});
