/*
 * Checks that one broken icon picture does not take the rest of the icons with it.
 */
import { useQuery } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';

import { OvLocale } from '@/core/locale';
import { IconList } from './IconList';

jest.mock('@tanstack/react-query', () => ({ ...jest.requireActual('@tanstack/react-query'), useQuery: jest.fn() }));

test('an icon that fails while it is drawn leaves the others alone', async () => {
  OvLocale.setLocale('zh-tw');
  // React reports what an error boundary catches through `console.error`; this keeps it out of the
  // test output.
  jest.spyOn(console, 'error').mockImplementation();
  const icons = ['scale(1)', 'matrix(1, 0, 0, 1, 0, 0)'].map((title) => ({ title, iconFileName: title }));
  // One mock answers both queries: the first part of the key tells the icon list from a picture.
  jest.mocked(useQuery).mockImplementation(({ queryKey: [name, transform] }) => {
    const data = name === 'IndexIcons' ? { data: { icons } } : `<svg transform="${transform}"/>`;
    return { data, failureCount: 0 } as never;
  });
  await render(<IconList />);
  expect(screen.getByText('scale(1)')).toBeTruthy();
});
