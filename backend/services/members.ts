import { dayIn } from '../clock.ts';
import { countryName, findCountry } from '../data/countries.ts';
import type { Member } from '../db.ts';
import { type Call, type Routes, requireMember, withReply } from '../http.ts';

export function memberRecord(member: Member, { locale }: Pick<Call, 'locale'>): Record<string, unknown> {
  const country = findCountry(member.countryId);
  const registered = dayIn('Asia/Taipei', member.registeredAt);
  return withReply(member, {
    id: member.id,
    email: member.email,
    contactEmail: member.contactEmail,
    firstName: member.firstName,
    lastName: member.lastName,
    avatar: member.avatar,
    country: member.countryId,
    countryName: countryName(member.countryId, locale),
    countryNameEn: country?.name ?? '',
    countryIsoCode: country?.code.toLowerCase() ?? '',
    phoneCountryCode: findCountry(member.phoneCountryId)?.phone ?? '',
    phoneNumber: member.phoneNumber,
    registerDate: registered,
    registeredDate: registered,
    affiliateId: member.affiliateId,
    loginMethod: member.loginMethod,
    subscription: member.subscription,
  });
}

export const membersRoutes: Routes = {
  'GET /web-api/v1/member': (call) => memberRecord(requireMember(call), call),

  'GET /web-api/v1/member/notifications/status': (call) => {
    const { id } = requireMember(call);
    return {
      hasUnRead: [...call.db.notifications.values()].some((notice) => notice.memberId === id && !notice.isRead),
    };
  },
};
