import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { api } from '@/data/http';
import { useBnb } from '@/data/queries/useBnb';
import { queryClient } from '@/data/queryClient';
import { store } from '@/data/store';
import { useBnbIsFavorite } from './useBnbIsFavorite';

jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation/routeNames'),
  useRouteParams: () => ({ userToken: 'from-a-link' }),
}));
jest.mock('@/data/store/bnb/normalizeBnb', () => ({ normalizeBnb: (stay: unknown) => stay }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <Provider store={store}>{children}</Provider>
  </QueryClientProvider>
);

const logIn = (token: string) => act(() => void store.dispatch({ type: 'LOGIN_SUCCESSED', member: { id: 1 }, token }));

afterEach(() => queryClient.clear());

test("a stay is asked for with the member's own token, and stays through a login", async () => {
  const fetchStay = jest.spyOn(api.bnb, 'fetchBnbMeta').mockResolvedValue({ data: { id: 7 } } as never);
  await logIn('zoe');
  const { result } = await renderHook(() => useBnb({ bnbId: 7 }).bnb, { wrapper });
  await waitFor(() => expect(result.current).toEqual({ id: 7 }));
  await logIn('lin');
  expect(result.current).toEqual({ id: 7 });
  expect(fetchStay.mock.calls).toEqual([[7, expect.objectContaining({ access_token: 'zoe' })]]);
});

test("one member never sees another's heart", async () => {
  jest
    .spyOn(api.favorite, 'fetchFavoriteIds')
    .mockResolvedValueOnce({ data: { bnbIds: [7] } } as never)
    .mockRejectedValue({ response: {} });
  await logIn('zoe');
  const { result } = await renderHook(() => useBnbIsFavorite({ bnbId: 7 }), { wrapper });
  await waitFor(() => expect(result.current.isFavorite).toBe(true));
  await logIn('lin');
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.isFavorite).toBe(false);
});
