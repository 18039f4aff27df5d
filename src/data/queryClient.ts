import { QueryClient } from '@tanstack/react-query';

import type { ApiError } from './http';

const RETRIES = 3;

/**
 * The one cache of server data. Only a request that got no answer is worth repeating. Without a network requests fail
 * at once, where the cache would rather hold them back: an order must not go out by itself minutes later.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      refetchOnReconnect: true,
      retry: (failureCount, error) => (error as ApiError).response === undefined && failureCount < RETRIES,
    },
    mutations: { networkMode: 'always' },
  },
});
