import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { api } from '@/data/http';
import { saveMemberToken } from '@/data/memberToken';
import { queryClient } from '@/data/queryClient';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { createStore } from '@/data/store/store';
import { changeHeart, useAddFavoriteBnb, useDeleteFavoriteBnb } from './useFavoriteRequests';

const { FAVORITE_ALREADY_EXIST, FAVORITE_NOT_FOUND } = API_ERROR_CODES;

const useAdd = () => useAddFavoriteBnb({ bnbId: 5 }).addFavoriteBnb;
const useDelete = () => useDeleteFavoriteBnb({ bnbId: 5 }).deleteFavoriteBnb;

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={createStore()}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

test.each([
  ['a stay that is saved already is saved', useAdd, FAVORITE_ALREADY_EXIST, 'done'],
  ['a stay that is saved no more is removed', useDelete, FAVORITE_NOT_FOUND, 'done'],
  ['any other refusal to save', useAdd, FAVORITE_NOT_FOUND, 'failed'],
  ['any other refusal to remove', useDelete, FAVORITE_ALREADY_EXIST, 'failed'],
])('%s', async (_, useSend, code, expected) => {
  const refuse = () => Promise.reject({ response: { status: { code } } });
  jest.spyOn(api.favorite, 'postFavorite').mockImplementation(refuse);
  jest.spyOn(api.favorite, 'removeFavorite').mockImplementation(refuse);
  const { result } = await renderHook(useSend, { wrapper });

  const outcome = Promise.withResolvers<string>();
  await act(async () => {
    result.current({}, { onSuccess: () => outcome.resolve('done'), onError: () => outcome.resolve('failed') });
    expect(await outcome.promise).toBe(expected);
  });
});

test.each([
  ['fills for the member who asked', 'mei', [5]],
  ['stays empty for another who has logged in since', 'bo', []],
])('a heart %s', (_, token, hearts) => {
  saveMemberToken(token);
  const store = createStore();
  store.dispatch(changeHeart({ id: 5, isFavorite: true, token: 'mei' }));
  expect(store.getState().bnb.favoriteListByBnbId).toEqual(hearts);
});
