import type { Member, Token } from '../db.ts';
import { COUNTRY_ID } from './countries.ts';

type Sketch = Pick<Member, 'id' | 'firstName' | 'lastName'> & Partial<Member>;

const DAY_MS = 86_400_000;

const SKETCHES: Sketch[] = [
  { id: 1, firstName: 'Mei', lastName: 'Lin', password: ' p w1', phoneNumber: '912345671' },
  { id: 2, firstName: 'Bo', lastName: 'Chen', phoneNumber: '912345672' },
  { id: 3, firstName: 'Fay', lastName: 'Wu', phoneNumber: '912345673', loginMethod: 'fb' },
  { id: 4, firstName: 'Gus', lastName: 'Huang', phoneNumber: '912345674', loginMethod: 'fb' },
  { id: 5, firstName: 'Ada', lastName: 'Tsai', phoneNumber: '912345675', loginMethod: 'apple', contactEmail: '' },
  { id: 6, firstName: 'Lin', lastName: 'Hsu', phoneNumber: '912345676' },
  { id: 7, firstName: 'Kai', lastName: 'Yang', phoneNumber: '912345677' },
  { id: 8, firstName: '', lastName: '', email: 'zoe@example.test', phoneNumber: '' },
  { id: 9, firstName: 'Eva', lastName: 'Liu', phoneNumber: '912345679', affiliateId: 'acme' },
  { id: 10, firstName: 'Max', lastName: 'Kuo', phoneNumber: '912345670', isBlacklisted: true },
];

export function createMembers(now: number): Member[] {
  return SKETCHES.map((sketch) => {
    const email = sketch.email ?? `${sketch.firstName.toLowerCase()}@example.test`;
    return {
      email,
      password: 'orvane-test',
      phoneNumber: '',
      phoneCountryId: COUNTRY_ID.TW,
      countryId: COUNTRY_ID.TW,
      avatar: `/cdn/img/member/${sketch.id}/370xauto/face.svg`,
      loginMethod: 'orvane',
      affiliateId: '',
      contactEmail: email,
      subscription: { email: true, sms: false },
      isBlacklisted: false,
      registeredAt: now - (400 - sketch.id) * DAY_MS,
      ...sketch,
    };
  });
}

/** Every sample member is logged in somewhere already: "member-1" is Mei's token. */
export function createTokens(members: Member[], now: number): Token[] {
  return members.map(({ id, loginMethod }) => ({
    id: `member-${id}`,
    memberId: id,
    revoked: false,
    loginAt: now,
    loginType: ({ orvane: 'email', fb: 'facebook', apple: 'apple' } as const)[loginMethod],
  }));
}
