import { focusManager, onlineManager, type QueryKey, QueryObserver } from '@tanstack/react-query';

import { markOrdersStale } from './markOrdersStale';
import { queryClient } from './queryClient';

afterEach(() => {
  onlineManager.setOnline(true);
  queryClient.clear();
});

test.each([
  ['an answer with a status code', { response: { status: { code: 'CP04001' } } }, 1],
  ['no answer at all', {}, 4],
  ['a gateway that turns requests away', { response: { status: 429 } }, 4],
  ['a server that has stumbled', { response: { status: { code: 'CP00001' } }, isServerFault: true }, 4],
])('%s', async (_, failure, requests) => {
  const queryFn = jest.fn().mockRejectedValue(Object.assign(new Error(), failure));
  await expect(queryClient.query({ queryKey: ['getBnb'], queryFn, retryDelay: 0 })).rejects.toThrow();
  expect(queryFn).toHaveBeenCalledTimes(requests);
});

test('without a network a change fails now and is not sent later', async () => {
  onlineManager.setOnline(false);
  const mutationFn = jest.fn().mockRejectedValue(new Error('Network request failed'));
  const mutation = queryClient.getMutationCache().build(queryClient, { mutationFn });
  await expect(mutation.execute(undefined)).rejects.toThrow('Network request failed');
});

const settle = () => new Promise((resolve) => setTimeout(resolve));
const watch = (queryKey: QueryKey, queryFn: () => Promise<unknown>) =>
  new QueryObserver(queryClient, { queryKey, queryFn, retry: false }).subscribe(() => undefined);

test('a focus asks for nothing, a reconnect only for what has failed and holds no data', async () => {
  const answered = jest.fn().mockResolvedValue('rooms');
  const failed = jest.fn().mockRejectedValue(new Error('Network request failed'));
  queryClient.setQueryData(['getBnb', 'failed later'], 'rooms');
  const failedLater = jest.fn().mockRejectedValue(new Error('Network request failed'));
  const stops = [
    watch(['getBnb', 'answered'], answered),
    watch(['getBnb', 'failed'], failed),
    watch(['getBnb', 'failed later'], failedLater),
  ];
  const countRequests = () => [answered, failed, failedLater].map(({ mock }) => mock.calls.length);
  queryClient.mount();
  await settle();

  for (const isFocused of [false, true]) focusManager.setFocused(isFocused);
  await settle();
  expect(countRequests()).toEqual([1, 1, 1]);

  for (const isOnline of [false, true]) onlineManager.setOnline(isOnline);
  await settle();
  expect(countRequests()).toEqual([1, 2, 1]);
  for (const stop of [...stops, () => queryClient.unmount()]) stop();
});

test('an order list that was asked for before a payment does not outlast it', async () => {
  const before = Promise.withResolvers();
  const stop = watch(['OrderList', 0], jest.fn().mockReturnValueOnce(before.promise).mockResolvedValue(['paid']));
  markOrdersStale();
  await settle();
  before.resolve([]);
  await settle();
  expect(queryClient.getQueryData(['OrderList', 0])).toEqual(['paid']);
  stop();
});
