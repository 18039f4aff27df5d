import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import { type FlashMessageHandle, FlashMessageLayer } from './FlashMessageLayer';
import { FlashNoticeWithButton } from './FlashNoticeWithButton';
import { Notify } from './Notify';

const layer = createRef<FlashMessageHandle>();

test.each([
  ['toast', () => Notify.show({ title: 'Saved', description: 'See your list' }), 'Saved See your list'],
  ['undo bar', () => FlashNoticeWithButton.show({ title: 'Removed', onRemove: () => {} }), 'Removed'],
  ["screen's own notice", () => layer.current?.showMessage({ message: 'Copied' }), 'Copied'],
])('a screen reader says the %s', async (_, show, words) => {
  jest.useFakeTimers();
  await render(<FlashMessageLayer ref={layer} />);
  await act(async () => show());
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenLastCalledWith(words, { queue: true });
});
