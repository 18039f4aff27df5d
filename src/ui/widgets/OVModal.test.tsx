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

test('on iOS a dialog shows at once, but after a sheet only when that has had the time to close', async () => {
  await render(dialog({ isFocused: true, isVisible: true }));
  expect(screen.queryByText('Refused')).not.toBeNull();

  await screen.rerender(dialog({ isFocused: false, isVisible: false }));
  await wait(5000);
  await screen.rerender(dialog({ isFocused: true, isVisible: true }));
  await wait(599);
  expect(screen.queryByText('Refused')).toBeNull();
  await wait(1);
  expect(screen.queryByText('Refused')).not.toBeNull();
});
