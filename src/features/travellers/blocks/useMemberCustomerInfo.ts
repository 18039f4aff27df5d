import { useMutation, useQuery } from '@tanstack/react-query';

import { api, type CustomerInfoRecord } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { useAppSelector } from '@/data/store';

// None of the changes below touches the list in the cache: whoever makes one asks for the list again.

const useMemberToken = () => useAppSelector((state) => state.user.token);

/** The travellers that the member keeps. Nothing is kept once no screen shows them. */
export function useMemberCustomerInfoList() {
  const token = useMemberToken();
  return useQuery({
    queryKey: ['CustomerInfoList', token],
    queryFn: async () => (await api.member.fetchMemberCustomerInfoList(asMember(token))).data,
    enabled: Boolean(token),
    gcTime: 0,
  });
}

/** The answer holds the new traveller's id. */
export function usePostMemberCustomerInfo() {
  const token = useMemberToken();
  return useMutation({
    mutationFn: ({ payload }: { payload: CustomerInfoRecord }) =>
      api.member.postMemberCustomerInfo({ payload, ...asMember(token) }),
  });
}

export function usePutMemberCustomerInfo() {
  const token = useMemberToken();
  return useMutation({
    // One after the other: else an older change could arrive last.
    scope: { id: 'CustomerInfo' },
    mutationFn: ({ id, payload }: { id: number; payload: CustomerInfoRecord }) =>
      api.member.putMemberCustomerInfo(id, { payload, ...asMember(token) }),
  });
}

export function useDeleteMemberCustomerInfo() {
  const token = useMemberToken();
  return useMutation({
    mutationFn: ({ id }: { id: number }) => api.member.deleteMemberCustomerInfo(id, asMember(token)),
  });
}
