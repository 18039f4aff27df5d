/*
 * Drives the app in a browser through the member's pages: language and currency, links to the web
 * site, travellers, subscriptions, the profile, and the deletion of an account. Each journey
 * presses what `shown` finds, then checks the screen, the requests that the back end logged, or
 * what it stored. Failures and delays are set up before the press that meets them, through
 * `backend.next` for answers of the back end and `page.route` for requests that are stopped or
 * held in the browser. `logIn` has to come before `openDeletion` wherever a password login is
 * used, since the latter starts from a member's menu.
 */
import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';
import { pressTwice } from './pressTwice.ts';

/**
 * Needs a started app whose tabs can be seen, and leaves it on the member tab. It returns only
 * once the logout entry is there, so what follows can count on a member.
 */
async function logIn({ shown }: Guest, name: string) {
  await shown('tab-member').click();
  await shown('menu-login').click();
  await shown('login-email').fill(`${name}@example.test`);
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await shown('menu-logout').waitFor();
}

journey('the home screen follows a new language and currency', { locale: 'zh-TW' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start();
  await shown('tab-member').click();
  assert.equal((await backend.log('/web-api/v1/member')).length, 0, 'nothing is asked for a visitor');
  await shown('menu-personal-setting').click();
  assert.equal(await page.locator('html').getAttribute('lang'), 'zh-Hant');
  await shown('menu-language').click();
  await shown('locale-en-us').click();
  await page.goBack();
  await shown('menu-language').getByText('English').waitFor();
  assert.equal(await page.locator('html').getAttribute('lang'), 'en');
  // No currency has been chosen up to here, yet English shows USD.
  await shown('menu-currency').getByText('USD').waitFor();
  await shown('menu-currency').click();
  await shown('currency-JPY').click();
  await page.goBack();
  await shown('menu-currency').getByText('JPY').waitFor();
  await page.goBack();

  await shown('tab-explore').click();
  await page.getByText('Destination or accommodation').waitFor();

  // Opened anew, the app must still know both choices: the English text and JPY.
  await start();
  await page.getByText('Destination or accommodation').waitFor();
  await shown('tab-member').click();
  await shown('menu-personal-setting').click();
  await shown('menu-currency').getByText('JPY').waitFor();
});

journey('pages of the web site open, and what only phones have says so', { locale: 'en-US' }, async (guest) => {
  const { page, start, shown, calls } = guest;
  const said: string[] = [];
  // With a listener in place, the browser leaves each dialog to it, and the page would hang on one
  // that is never answered.
  page.on('dialog', (dialog) => {
    said.push(dialog.message());
    return dialog.accept();
  });
  await start();
  await shown('tab-member').click();
  for (const [row, title] of [
    ['menu-faq', 'Help center'],
    ['menu-feedback', 'Feedback'],
  ] as const) {
    // The wait starts together with the press, since a popup could open before a later wait began
    // to listen.
    const [tab] = await Promise.all([page.waitForEvent('popup'), shown(row).click()]);
    await tab.getByRole('heading', { name: title }).waitFor();
  }
  const opened = (await calls('inAppBrowser')).filter(({ name }) => name === 'open');
  assert.deepEqual(
    opened.map(({ args }) => args[0]),
    ['https://www.orvane.test/hc/en-001', 'https://survey.test/app-feedback'],
  );

  await shown('menu-rating').click();
  await shown('rating-good').click();
  await shown('menu-personal-setting').click();
  await shown('menu-push').click();
  // The whole list is compared, so each message must come exactly once, the store's before the
  // settings'.
  assert.deepEqual(said, ["A phone opens the app's page in its store.", "A phone opens the app's settings."]);
});

journey('a traveller is saved, changed and deleted', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown, openPush } = guest;
  await start();
  await logIn(guest, 'zoe');
  await shown('menu-personal-setting').click();
  // Set before the list is opened, so that its first request fails and the page has to offer the
  // reload.
  await backend.next({ path: '/web-api/v1/member/customer-info-list', status: 400 });
  await shown('menu-travellers').click();
  await page.getByText('Reload', { exact: true }).click();
  await page.getByText('No travelers saved yet').waitFor();

  await shown('traveller-add').click();
  // The form is turned down twice: first because it has no name at all, then because a Chinese
  // last name stands there without a first name.
  await shown('traveller-passportNumber').fill('A-1');
  await shown('traveller-save').click();
  await page.getByText('Please enter a name in Chinese or English').waitFor();
  await shown('traveller-passportNumber').fill('A1');
  await shown('traveller-lastNameCh').fill('吳');
  await shown('traveller-save').click();
  await page.getByText("Can't be empty").waitFor();
  await shown('traveller-firstNameCh').fill('小柔');

  // The failed save must leave the form filled in, because the next press sends it again without
  // typing anything.
  await backend.next({ path: '/web-api/v1/member/customer-info', method: 'POST', status: 500 });
  await shown('traveller-save').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
  // Two quick presses may store only one traveller. The message is waited for first, as `count`
  // reads the page at once and doesn't wait.
  await pressTwice(shown('traveller-save'));
  await shown('flash-message').waitFor();
  assert.equal(await page.getByText('吳小柔').count(), 1);

  const travellers = await backend.read<{ id: number; memberId: number }[]>('travellers');
  // The back end gives out the id, so it is read from there. Zoe is member 8, and her list was
  // empty before, so the first match is the new traveller.
  const id = travellers.find(({ memberId }) => memberId === 8)?.id;
  await shown(`traveller-${id}`).getByText('吳小柔').click();
  await shown('traveller-firstNameCh').fill('大柔');
  await page.goBack();
  await page.getByText('Keep editing').click();
  // Once gone, the dialog gives the field its focus back, and the browser scrolls there from under a press.
  await page.getByText('Keep editing').waitFor({ state: 'detached' });
  // The member is back at the list before the change is stored.
  const held = page.waitForRequest(`**/customer-info/${id}`);
  // Holds the request in the browser until `back` is resolved. The wait for it was set up before
  // the press on save, so that it can't be missed.
  const back = Promise.withResolvers<void>();
  await page.route(`**/customer-info/${id}`, (route) => back.promise.then(() => route.continue()));
  await shown('traveller-save').click();
  await held;
  // Pressed only once the save is known to be under way, and before the back end has seen it.
  await shown('header-back-btn').click();
  await shown(`traveller-${id}`).waitFor();
  back.resolve();
  // The list is already open when the change goes through, so it has to take up the new name by
  // itself.
  await shown(`traveller-${id}`).getByText('吳大柔').click();

  await shown('traveller-delete').click();
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByText('No travelers saved yet').waitFor();
  await shown('flash-message').waitFor();
  assert.equal((await backend.log('/web-api/v1/member/customer-info/')).at(-1)?.method, 'DELETE');

  // A notification that leads to a tab asks as well.
  await shown('traveller-add').click();
  await shown('traveller-lastNameCh').fill('吳');
  await openPush({ destination_url: 'orvane://notification/system' });
  await page.getByText('Leave without saving').click();
  await shown('tab-member').click();

  // Nobody hands the phone back in the belief that the login has ended.
  await page.route('**/member/logout', (route) => route.abort(), { times: 1 });
  await shown('menu-logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await page.getByText('Sorry, an error has occurred').waitFor();
  // The entry must still be there after the failure, as the member is still logged in.
  await shown('menu-logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await shown('menu-login').waitFor();
  // The stopped request never left the browser, so only the second one was logged.
  assert.equal((await backend.log('/web-api/v1/member/logout')).length, 1);
});

journey('a name keeps its blank, and the switches say what is subscribed', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start();
  await logIn(guest, 'zoe');
  await shown('menu-personal-setting').click();

  // Sets both switches before the page is opened, so that the bodies checked below are known in
  // full.
  await backend.patch('members/8', { subscription: { email: true, sms: true } });
  await shown('menu-marketing').click();
  // Waits for the switch to be on, since a reading taken at once could come before the member's
  // data.
  await shown('marketing-sms')
    .and(page.getByRole('switch', { checked: true }))
    .waitFor();
  await backend.next({ path: '/web-api/v1/member', method: 'PUT', status: 500 });
  await shown('marketing-email').click();
  await page.getByText('Not saved').waitFor();
  // A change that wasn't saved must be taken back on the screen.
  assert.equal(await shown('marketing-email').isChecked(), true);
  const stored = page.waitForResponse((response) => response.request().method() === 'PUT');
  await shown('marketing-email').click();
  // Only the email switch was pressed, but the request names both.
  assert.deepEqual((await stored).request().postDataJSON(), { subscription: { email: false, sms: true } });

  // Each change holds both switches, so a slow one must not arrive after the next.
  await backend.next({ path: '/web-api/v1/member', method: 'PUT', delayMs: 1000 });
  // The two answers are told apart by the `sms` they were asked with: turning email on again still
  // sends true, and turning sms off sends false. Requests without such a body are passed over.
  // Both waits must exist before the presses.
  const answers = [true, false].map((sms) =>
    page.waitForResponse((response) => response.request().postDataJSON()?.subscription?.sms === sms),
  );
  await shown('marketing-email').click();
  await shown('marketing-sms').click();
  // The screen must show both presses without waiting for the slow answer.
  for (const name of ['email', 'sms']) assert.equal(await shown(`marketing-${name}`).isChecked(), name === 'email');
  await Promise.all(answers);
  // If the slow change were stored last, it would bring sms back to true.
  assert.partialDeepStrictEqual(await backend.read('members/8'), { subscription: { email: true, sms: false } });
  await page.goBack();

  await shown('menu-profile').click();
  await shown('contact-lastName').fill('Wu');
  await shown('contact-firstName').clear();
  // Typed key by key, since a field that trimmed at each key would lose the blank after "Mary"
  // before "Ann" came. `fill` would set the whole text at once and not show that.
  await shown('contact-firstName').pressSequentially(' Mary Ann ');
  await shown('contact-phoneNumber').fill('0912345678');
  assert.equal(await shown('contact-firstName').inputValue(), 'Mary Ann');
  await shown('profile-save').click();
  await page.getByText('Saved', { exact: true }).waitFor();
  assert.partialDeepStrictEqual(await backend.read('members/8'), { firstName: 'Mary Ann' });
});

/**
 * Needs the menu of a logged-in member, and goes as far as the step after the rules.
 */
async function openDeletion({ shown }: Guest) {
  await shown('menu-personal-setting').click();
  await shown('menu-delete-account').click();
  // Brings the rules to their end before they are agreed to. The browser stops at the last
  // possible position, so the full height will do.
  await shown('delete-rules').evaluate((rules) => {
    rules.scrollTop = rules.scrollHeight;
  });
  await shown('delete-agree').click();
  await shown('next-step').click();
}

journey('an account is deleted by who proves to own it', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start();
  await logIn(guest, 'zoe');
  await openDeletion(guest);

  await shown('delete-reason-radio-3').click();
  // Blanks alone don't count as a reason.
  await shown('delete-reason-text').fill('  ');
  await shown('next-step').click();
  await page.getByText("Can't be empty").waitFor();
  await shown('delete-reason-text').fill('Moving on');
  await shown('next-step').click();

  await shown('delete-password').fill('wrong');
  await shown('next-step').click();
  await page.getByText('The password is wrong.').waitFor();
  await shown('delete-password').fill('orvane-test');
  // Only the next check of the password is stopped. A lost connection says nothing about the
  // password, so the earlier message must be gone.
  await page.route('**/password/verify', (route) => route.abort(), { times: 1 });
  await shown('next-step').click();
  await page.getByText('Sorry, an error has occurred').waitFor();
  assert.equal(await page.getByText('The password is wrong.').count(), 0);
  await page.getByRole('dialog').getByText('Confirm').click();
  await shown('next-step').click();
  // Who could call off a deletion that is under way would believe that the account stays.
  const answer = Promise.withResolvers<void>();
  // The pattern ends at `member`, so only requests to that very path are held, not those below it.
  await page.route('**/v1/member', (route) => answer.promise.then(() => route.continue()));
  await pressTwice(page.getByText('Delete', { exact: true }));
  // While the request is held, Cancel must be there but disabled. Releasing the answer any earlier
  // could end the dialog before this was seen.
  await page.getByRole('button', { name: 'Cancel', disabled: true }).waitFor();
  answer.resolve();
  await page.getByText('Your account is deleted', { exact: true }).waitFor();
  await page.getByText('Confirm', { exact: true }).last().click();
  await shown('menu-login').waitFor();

  const [request, second] = (await backend.log('/web-api/v1/member')).filter(({ method }) => method === 'DELETE');
  // The double press must have sent one deletion only.
  assert.equal(second, undefined);
  // The type is the number of the radio button chosen above.
  assert.partialDeepStrictEqual(request?.body, { deleteType: 3, deleteReason: 'Moving on', suggestion: '' });
  // A new start must not bring the deleted account's login back.
  await start();
  await shown('tab-member').click();
  await shown('menu-login').waitFor();
});

journey('an account of Facebook is never deleted in place of another', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  let account = 'fay';
  // The Facebook login asks for the account in a dialog. The listener reads `account` when the
  // dialog opens, so setting the variable decides who logs in next.
  page.on('dialog', (dialog) => dialog.accept(account));
  await start();
  await shown('tab-member').click();
  await shown('menu-login').click();
  await shown('facebook-login').click();
  await shown('menu-logout').waitFor();
  await openDeletion(guest);
  await shown('delete-reason-radio-1').click();
  await shown('next-step').click();

  // Assigns the outer variable instead of declaring a new one, or the listener would go on
  // answering "fay". Gus is tried again after the account "nomail", so that one refusal can't open
  // the way for the next try.
  for (account of ['gus', 'nomail', 'gus']) {
    await shown('facebook-login').click();
    await page.getByText('Fail to request to delete the account').waitFor();
    await page.getByText('Confirm', { exact: true }).click();
    // A step that is opened anew must still be Fay's.
    await shown('header-back-btn').click();
    await shown('next-step').click();
    // The step must still name Fay after another account has been turned down.
    assert.match(await page.getByText('(Facebook)').innerText(), /^fay@/);
  }
  account = 'fay';
  await shown('facebook-login').click();
  await page.getByText('Delete', { exact: true }).click();
  await page.getByText('Your account is deleted', { exact: true }).waitFor();
  const members = await backend.read<{ email: string }[]>('members');
  const emails = members.map(({ email }) => email);
  // Looks at what is stored, since the message alone wouldn't tell whose account went.
  assert.ok(emails.includes('gus@example.test') && !emails.includes('fay@example.test'));
});

// Max is turned down right after the rules, before any reason or password is asked for.
journey('an account that may not be deleted says why', { locale: 'en-US' }, async (guest) => {
  await guest.start();
  await logIn(guest, 'max');
  await openDeletion(guest);
  await guest.page.getByText('Fail to request to delete the account').waitFor();
});
