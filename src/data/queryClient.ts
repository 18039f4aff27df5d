import { QueryClient } from '@tanstack/react-query';

import type { ApiError } from './http/apiError';

const RETRIES = 3;

/** The one cache of server data. Only a request that got no answer at all is worth repeating. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: (failureCount, error) => (error as ApiError).response === undefined && failureCount < RETRIES,
    },
  },
});
