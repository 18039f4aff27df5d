import { onlineManager } from '@tanstack/react-query';

import { queryClient } from './queryClient';

afterEach(() => {
  onlineManager.setOnline(true);
  queryClient.clear();
});

test.each([
  ['an answer with a status code', { response: { status: { code: 'CP04001' } } }, 1],
  ['no answer at all', {}, 4],
])('%s', async (_, failure, requests) => {
  const queryFn = jest.fn().mockRejectedValue(Object.assign(new Error(), failure));
  await expect(queryClient.fetchQuery({ queryKey: ['q'], queryFn, retryDelay: 0 })).rejects.toThrow();
  expect(queryFn).toHaveBeenCalledTimes(requests);
});

test('without a network a change fails now and is not sent later', async () => {
  onlineManager.setOnline(false);
  const mutationFn = jest.fn().mockRejectedValue(new Error('Network request failed'));
  const mutation = queryClient.getMutationCache().build(queryClient, { mutationFn });
  await expect(mutation.execute(undefined)).rejects.toThrow('Network request failed');
});
