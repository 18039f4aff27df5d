import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';

import { api } from './http';
import { asMember } from './memberToken';
import type { RootState } from './store/types';

export { HEADER_KEYS } from './memberToken';

export const queryKey = 'fetchNotificationStatus';

async function fetchNotificationState(token: string | null): Promise<{ hasUnRead: boolean }> {
  try {
    const { data } = await api.member.fetchNotificationStatus(asMember(token));
    return data;
  } catch {
    // An unknown state shows no dot, rather than an old one.
    return { hasUnRead: false };
  }
}

/** Whether the member has unread notifications. Invalidate [queryKey] to have it asked again. */
export function useNotificationState() {
  const token = useSelector((state: RootState) => state.user.token);
  return useQuery({
    queryKey: [queryKey, token],
    queryFn: () => fetchNotificationState(token),
    enabled: !!token,
    gcTime: 0,
  });
}
