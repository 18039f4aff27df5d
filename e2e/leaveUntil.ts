import type { Guest } from './journey.ts';

/** The phone keeps the app in memory until the guest takes it up again. */
export async function leaveUntil({ page, backend }: Guest, now: string): Promise<void> {
  const show = (state: 'hidden' | 'visible') =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await show('hidden');
  await page.clock.setSystemTime(now);
  await backend.put('clock', { now });
  await show('visible');
}
