import type { Names } from '../basics.ts';
import type { Favorite, Member, Notification, Token, Traveller } from '../db.ts';
import { names } from '../locales.ts';
import { COUNTRY_ID } from './countries.ts';

type Sketch = Pick<Member, 'id' | 'firstName' | 'lastName'> & Partial<Member>;

const DAY_MS = 86_400_000;

const SKETCHES: Sketch[] = [
  { id: 1, firstName: 'Mei', lastName: 'Lin', phoneNumber: '912345671' },
  { id: 2, firstName: 'Bo', lastName: 'Chen', phoneNumber: '912345672' },
  { id: 3, firstName: 'Fay', lastName: 'Wu', phoneNumber: '912345673', loginMethod: 'fb' },
  { id: 4, firstName: 'Gus', lastName: 'Huang', phoneNumber: '912345674', loginMethod: 'fb' },
  { id: 5, firstName: 'Ada', lastName: 'Tsai', phoneNumber: '912345675', loginMethod: 'apple', contactEmail: '' },
  { id: 6, firstName: 'Lin', lastName: 'Hsu', phoneNumber: '912345676' },
  { id: 7, firstName: 'Kai', lastName: 'Yang', phoneNumber: '912345677' },
  { id: 8, firstName: '', lastName: '', email: 'zoe@example.test', phoneNumber: '' },
  { id: 9, firstName: 'Eva', lastName: 'Liu', phoneNumber: '912345679', affiliateId: 'acme' },
  { id: 10, firstName: 'Max', lastName: 'Kuo', phoneNumber: '912345670', isBlacklisted: true },
  { id: 11, firstName: 'Pam', lastName: 'Kao', password: ' p w1', phoneNumber: '912345680' },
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

export function createFavorites(now: number): Favorite[] {
  const series = (from: number, count: number) => Array.from({ length: count }, (_, index) => from + index);
  const saved: Record<number, number[]> = { 1: [1001, 2001, 1009], 2: [...series(2001, 25), ...series(2101, 25)] };
  return Object.entries(saved).flatMap(([memberId, stayIds]) =>
    stayIds.map((stayId, index) => ({
      id: `${memberId}-${stayId}`,
      memberId: Number(memberId),
      stayId,
      at: now - (index + 1) * 3_600_000,
    })),
  );
}

export function createTravellers(): Traveller[] {
  const traveller = (id: number, memberId: number, fields: Record<string, string>): Traveller => ({
    id,
    memberId,
    lastName: '',
    firstName: '',
    lastNameCh: '',
    firstNameCh: '',
    gender: '',
    birthDate: '',
    countryCode: 'TW',
    nationalIdNumber: '',
    passportNumber: '',
    passportValidity: '',
    passportIssueDate: '',
    passportPlaceOfBirth: '',
    ...fields,
  });
  return [
    traveller(1, 1, {
      lastName: 'LIN',
      firstName: 'ANAN',
      lastNameCh: '林',
      firstNameCh: '安安',
      gender: '0',
      birthDate: '1990/05/14',
      nationalIdNumber: 'A223456781',
      passportNumber: '312345678',
      passportValidity: '2035/06/30',
      passportIssueDate: '2025/06/30',
      passportPlaceOfBirth: 'TAIPEI CITY',
    }),
    traveller(2, 1, {
      lastName: 'BABA',
      firstName: 'KENJI',
      gender: '1',
      birthDate: '1988/11/02',
      countryCode: 'JP',
      passportNumber: 'TZ1234567',
      passportValidity: '2034/03/31',
    }),
    ...Array.from({ length: 30 }, (_, index) =>
      traveller(101 + index, 7, {
        lastName: 'YANG',
        firstName: `GUEST${String.fromCodePoint(65 + (index % 26))}${index < 26 ? '' : 'A'}`,
        gender: String(index % 2),
        birthDate: `19${70 + (index % 30)}/01/15`,
      }),
    ),
  ];
}

export function createNotifications(now: number): Notification[] {
  const notice = (id: number, orderId: string, hoursAgo: number, titles: Names, bodies: Names): Notification => ({
    id,
    memberId: 1,
    isRead: id === 1,
    titles,
    bodies,
    timestamp: Math.floor(now / 1000) - hoursAgo * 3600,
    orderId,
  });
  return [
    notice(
      4,
      'T00000001',
      2,
      names('Your trip is near', '旅程即將開始', 'ご旅行が近づいています', '여행이 다가오고 있어요'),
      names(
        'Ten days until you check in.',
        '再 10 天就要入住了。',
        'チェックインまであと 10 日です。',
        '체크인까지 10일 남았습니다.',
      ),
    ),
    notice(
      3,
      'T00000005',
      4,
      names('Request received', '已收到您的訂房需求', 'リクエストを受け付けました', '예약 요청이 접수되었습니다'),
      names(
        'The property answers within 24 hours.',
        '旅宿將於 24 小時內回覆。',
        '宿から 24 時間以内に返信があります。',
        '숙소에서 24시간 이내에 답변합니다.',
      ),
    ),
    {
      ...notice(
        2,
        'T00000006',
        50,
        names('How was your stay?', '這次住宿滿意嗎？', 'ご滞在はいかがでしたか？', '숙박은 어떠셨나요?'),
        names(
          'Write a review and get a coupon.',
          '撰寫評價即可獲得優惠券。',
          '口コミを書いてクーポンをもらいましょう。',
          '후기를 쓰고 쿠폰을 받으세요.',
        ),
      ),
      link: '/site/{locale}/review/write?orderId=T00000006',
    },
    notice(
      1,
      'T00000003',
      200,
      names('Booking confirmed', '訂單已確認', 'ご予約が確定しました', '예약이 확정되었습니다'),
      names(
        'We look forward to your visit.',
        '期待您的光臨。',
        'お越しをお待ちしております。',
        '방문을 기다리겠습니다.',
      ),
    ),
  ];
}
