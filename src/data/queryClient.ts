import { onlineManager, type Query, QueryClient, type QueryKey } from '@tanstack/react-query';

import { reachability } from '@/platform/reachability';
import { type ApiError, isGatewayStatus } from './http';

export const RETRIES = 3;

/**
 * Whether a request was not decided: it got no answer, only that of a gateway, whose words hold no status record of the
 * agency's, or that of a server that had stumbled.
 */
export function isLost(error: Error): boolean {
  const { response, isServerFault } = error as ApiError;
  return response === undefined || isServerFault === true || isGatewayStatus(response.status);
}

// By itself the cache listens to the browser's window, which a phone doesn't have.
onlineManager.setEventListener((setOnline) =>
  reachability.subscribe(({ isConnected }) => setOnline(isConnected !== false)),
);

/**
 * The one cache of server data. Only a lost request is worth repeating. Without a network requests fail at once, where
 * the cache would rather hold them back: an order must not go out by itself minutes later.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      // A guest who comes back to the app, or out of a tunnel, goes on where they were.
      refetchOnWindowFocus: false,
      refetchOnReconnect: ({ state }) => state.status === 'error' && state.data === undefined,
      retry: (failureCount, error) => isLost(error) && failureCount < RETRIES,
    },
    mutations: { networkMode: 'always' },
  },
});

/** For `refetchOnReconnect`, where a failure hides the answer from before it. */
export const hasFailed = ({ state }: Pick<Query, 'state'>): boolean => state.status === 'error';

/**
 * After a change on the server: all under this key is stale. Invalidating alone would let a first request that is still
 * on its way stand, with the answer from before the change.
 */
export async function askAgain(queryKey: QueryKey): Promise<void> {
  await queryClient.cancelQueries({ queryKey });
  await queryClient.invalidateQueries({ queryKey });
}
