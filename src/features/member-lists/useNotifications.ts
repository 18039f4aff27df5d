import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api, type MemberNotification } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { queryKey as unreadStatusKey } from '@/data/notifications';
import { useAppSelector } from '@/data/store';

/** The member's notices, the newest first, and the way to mark some of them as read. */
export function useNotifications() {
  const { locale } = useLocale();
  const queryClient = useQueryClient();
  const token = useAppSelector(({ user }) => user.token);
  const queryKey = ['fetchNotificationList', locale, token];
  const refreshUnreadStatus = () => queryClient.invalidateQueries({ queryKey: [unreadStatusKey] });

  const { data, isLoading, isFetching } = useQuery({
    queryKey,
    queryFn: async () =>
      (await api.member.fetchNotificationList({ locale }, asMember(token))).data?.notifications ?? [],
    enabled: !!token,
    gcTime: 0,
  });
  const { mutate } = useMutation({
    mutationFn: (notificationIds: number[]) => api.member.setNotificationAsRead({ notificationIds }, asMember(token)),
    onSuccess: refreshUnreadStatus,
  });

  /** They show as read at once, whatever the server says. */
  function markAsRead(ids: number[]) {
    queryClient.setQueryData<MemberNotification[]>(queryKey, (notices) =>
      notices?.map((notice) => (ids.includes(notice.id) ? { ...notice, isRead: true } : notice)),
    );
    mutate(ids);
  }

  return { notifications: data ?? [], isLoading, isFetching, markAsRead, refreshUnreadStatus };
}
