import { onPhones, os } from './phone.ts';
import { logInAsMei } from './steps.ts';

onPhones('the review form leads on once, however often its web view reports', async (phone) => {
  const { shown, reach, rest, backend } = phone;
  const { navigate, navigationRef } = require('@/navigation');
  await logInAsMei(phone);
  navigate('ReviewStack', { screen: 'ReviewForm', params: { source: `${backend.origin}/site/review/1` } });

  const { props } = await shown({ type: 'WebView' });
  const report = () => props.onNavigationStateChange({ url: `${backend.origin}/site/reviews/reviewed` });
  report();
  await reach('ReviewList');
  const { key } = navigationRef.getCurrentRoute();
  report();
  await rest();
  expect(navigationRef.getCurrentRoute().key).toBe(key);
});

onPhones('the launch picture stays until the first screen is drawn', async (phone) => {
  let textsBehindIt = 0;
  require('@/platform/splash').splash.hide = async () => {
    textsBehindIt = phone.all({ text: /./ }).length;
  };
  await phone.start();
  expect(textsBehindIt).toBeGreaterThan(0);
});

onPhones('an iPhone shows no clock over a photo, and shows it again after', async (phone) => {
  const isClockHidden = () => phone.all({ type: 'RNSScreen' })[0]!.props.statusBarHidden === true;
  await phone.start();
  await phone.reach('Index');
  require('@/navigation').navigate('PhotoPreview', { images: ['/photo.svg'], imagesDesc: [], imageIndex: 0 });
  await phone.reach('PhotoPreview');
  expect(isClockHidden()).toBe(os === 'ios');
  phone.back();
  await phone.reach('Index');
  expect(isClockHidden()).toBe(false);
});

onPhones('what failed without a network is asked for again when it returns', async (phone) => {
  phone.setOnline(false);
  await phone.start();
  require('@/navigation').navigate('BnbList');
  await phone.shown({ text: 'No internet access' });
  phone.setOnline(true);
  await phone.shown(/^bnb-card-/);
});

if (os === 'android') {
  onPhones("Apple's page leads back into the app, and nobody else hears its answer", async (phone) => {
    const start = jest.fn();
    require('react-native').NativeModules.OrvaneAffiliate = { start };
    const openBrowserAsync = async (address: string) => {
      const sent = new URL(address).searchParams;
      const reply = await fetch(sent.get('redirect_uri')!, {
        method: 'POST',
        headers: { 'content-type': 'application/x-www-form-urlencoded' },
        body: `code=apple.ada&state=${sent.get('state')}&id_token=secret`,
        redirect: 'manual',
      });
      phone.openLink(reply.headers.get('location')!);
      return { type: 'opened' };
    };
    Object.assign(globalThis.expo.modules, { ExpoWebBrowser: { openBrowserAsync } });
    await phone.start();
    await phone.press('tab-order');
    await phone.press('login-announcement-btn');
    await phone.press('apple-login');
    await phone.reach('OrderList');
    expect(start).not.toHaveBeenCalled();
  });
}

onPhones("a link in a campaign's text, or from outside, leads on from its sheet", async (phone) => {
  const { start, press, reach, openLink } = phone;
  const { isRouteOpen, navigate } = require('@/navigation');
  await start();
  navigate('BnbList');
  await reach('BnbList');
  navigate('MarkdownModalSheet', { content: 'See [a stay](https://www.orvane.test/en-us/view/taiwan/taipei/1001/)' });
  await press({ text: 'a stay' });
  await reach('Bnb');
  expect(isRouteOpen('MarkdownModalSheet')).toBe(os === 'android');

  openLink('orvane://home');
  await reach('Index');
  for (const link of ['view/1001', 'cruise/item/9001']) {
    await press('tab-order');
    await press('login-announcement-btn');
    await reach('Login');
    openLink(`orvane://${link}`);
    await reach(link.startsWith('view') ? 'Bnb' : 'CruiseView');
    expect([link, isRouteOpen('LoginStack')]).toEqual([link, os === 'android']);
    openLink('orvane://home');
    await reach('Index');
  }
});
