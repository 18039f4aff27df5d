import { onPhones } from './phone.ts';

onPhones('the review form leads on once, however often its web view reports', async (phone) => {
  const { start, shown, reach, rest, backend } = phone;
  const { navigate, navigationRef } = require('@/navigation');
  await start();
  await reach('Index');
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
