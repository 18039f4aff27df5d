import { useMutation, useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api, type MemberNotification } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { queryKey as unreadStatusKey } from '@/data/notifications';
import { askAgain, queryClient } from '@/data/queryClient';
import { useAppSelector } from '@/data/store';

const useToken = () => useAppSelector(({ user }) => user.token);

const refreshUnreadStatus = () => askAgain([unreadStatusKey]);

function useQueryNotifications({ locale }: { locale: string }) {
  const token = useToken();
  const queryKey = ['fetchNotificationList', locale, token] as const;
  const { data, isLoading, isFetching, isLoadingError, refetch } = useQuery({
    queryKey,
    queryFn: async () => (await api.member.fetchNotificationList({ locale }, asMember(token))).data.notifications,
    enabled: !!token,
    gcTime: 0,
  });
  return { queryKey, data, isLoading, isFetching, hasFailed: isLoadingError, retry: refetch };
}

function useSetNotificationAsRead() {
  const token = useToken();
  return useMutation({
    mutationFn: (marking: { notificationIds: number[] }) => api.member.setNotificationAsRead(marking, asMember(token)),
    onSuccess: refreshUnreadStatus,
  });
}

/** The member's notices, the newest first, and the way to mark some of them as read. */
export function useNotifications() {
  const { locale } = useLocale();
  const { queryKey, data, ...state } = useQueryNotifications({ locale });
  const { mutate } = useSetNotificationAsRead();

  /** They show as read at once, whatever the server says. */
  function markAsRead(ids: number[]) {
    queryClient.setQueryData<MemberNotification[]>(queryKey, (notices) =>
      notices?.map((notice) => (ids.includes(notice.id) ? { ...notice, isRead: true } : notice)),
    );
    mutate({ notificationIds: ids });
  }

  return { notifications: data ?? [], ...state, markAsRead, refreshUnreadStatus };
}
