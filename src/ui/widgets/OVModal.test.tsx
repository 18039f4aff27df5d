import { act, render, screen } from '@testing-library/react-native';

import { useIsFocused } from '@/navigation';
import { OVModal } from './OVModal';

jest.mock('@/navigation', () => ({ useIsFocused: jest.fn() }));
jest.mock('@/core/config', () => ({ ...jest.requireActual('@/core/config'), isIOS: true }));
jest.useFakeTimers();

function dialog({ isFocused, isVisible }: { isFocused: boolean; isVisible: boolean }) {
  jest.mocked(useIsFocused).mockReturnValue(isFocused);
  return <OVModal isVisible={isVisible} message="Refused" />;
}
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test.each([
  ['a sheet', { isFocused: false, isVisible: false }],
  ['the same dialog', { isFocused: true, isVisible: false }],
])('on iOS a dialog shows at once, but after %s only when that has had the time to close', async (_, before) => {
  await render(dialog({ isFocused: true, isVisible: true }));
  expect(screen.queryByText('Refused')).not.toBeNull();

  await screen.rerender(dialog(before));
  if (!before.isFocused) await wait(5000);
  await screen.rerender(dialog({ isFocused: true, isVisible: true }));
  await wait(599);
  expect(screen.queryByText('Refused')).toBeNull();
  await wait(1);
  expect(screen.queryByText('Refused')).not.toBeNull();
});
