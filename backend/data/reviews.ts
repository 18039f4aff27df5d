import type { Locale, Names } from '../basics.ts';
import type { Review, Stay } from '../db.ts';
import { LOCALES, names } from '../locales.ts';
import { COUNTRY_ID } from './countries.ts';

const DAY_MS = 86_400_000;

const TEXTS: { rating: number; tags: string[]; texts: Names }[] = [
  {
    rating: 5,
    tags: ['tag_view'],
    texts: names(
      'Spotless room, lovely view, and a good bakery around the corner. We would come back tomorrow.',
      '房間一塵不染、景色優美，轉角就有好吃的麵包店，明天就想再來。',
      '部屋は清潔、眺めも最高、おいしいパン屋もすぐそこ。明日にでもまた来たいです。',
      '객실이 매우 깨끗하고 전망도 좋으며 맛있는 빵집도 바로 옆입니다. 내일이라도 또 오고 싶어요.',
    ),
  },
  {
    rating: 4,
    tags: ['tag_meal'],
    texts: names(
      'Breakfast was a highlight. The lift is a little slow in the morning.',
      '早餐非常美味，只是早上電梯有點慢。',
      '朝食が素晴らしかったです。朝のエレベーターは少し待ちました。',
      '조식이 훌륭했습니다. 아침에는 엘리베이터가 조금 느려요.',
    ),
  },
  {
    rating: 5,
    tags: ['tag_shopping'],
    texts: names(
      'They helped us find a pharmacy at ten at night. That says it all.',
      '晚上十點還幫我們找藥局，服務沒話說。',
      '夜の 10 時に薬局を一緒に探してくれました。それだけで十分伝わると思います。',
      '밤 10시에 약국을 찾도록 도와주셨어요. 그것만으로 설명이 됩니다.',
    ),
  },
  {
    rating: 3,
    tags: ['tag_park'],
    texts: names(
      'Good value, but we could hear the street until late. Ask for a room at the back.',
      '價格實惠，但晚上街道有點吵，建議要求後側房間。',
      'お得ですが、夜遅くまで通りの音が聞こえました。裏側の部屋がおすすめです。',
      '가성비는 좋지만 밤늦게까지 거리 소리가 들렸어요. 뒤쪽 객실을 요청하세요.',
    ),
  },
  {
    rating: 4,
    tags: [],
    texts: names(
      'Exactly as in the pictures. The bed was comfortable, the shower hot, and checking in took two minutes. With two children we were glad of the extra space, the fridge and the little shop downstairs that never seems to close.',
      '跟照片完全一樣。床很舒服、熱水充足，兩分鐘就完成入住。帶著兩個孩子，空間寬敞、有冰箱，樓下還有似乎永不打烊的小店，非常方便。',
      '写真のとおりでした。ベッドは快適、お湯もたっぷり、チェックインは 2 分。子ども二人連れには広さと冷蔵庫、いつでも開いている階下の売店がありがたかったです。',
      '사진과 똑같았습니다. 침대는 편안하고 온수도 충분했으며 체크인은 2분 만에 끝났어요. 두 아이와 함께라 넓은 공간과 냉장고, 늘 열려 있는 아래층 가게가 고마웠습니다.',
    ),
  },
];

const GUESTS: Review['guest'][] = [
  { name: 'Hana Sato', from: COUNTRY_ID.JP },
  { name: '王小明', from: COUNTRY_ID.TW, isAnonymous: true },
  { name: 'Tom Baker', from: COUNTRY_ID.GB, isAnonymous: true },
  { name: '김서연', from: COUNTRY_ID.KR },
  { name: '林怡君', from: COUNTRY_ID.TW },
  { name: 'Anna Berg', from: COUNTRY_ID.DE, isDeletedMember: true },
];

const THANKS = names(
  'Thank you for staying with us. We hope to see you again soon!',
  '感謝您的入住，期待很快再次相見！',
  'ご宿泊ありがとうございました。またのお越しをお待ちしております。',
  '저희 숙소를 이용해 주셔서 감사합니다. 곧 다시 뵙기를 바랍니다!',
);

const PARTNER_TITLE = names('A pleasant stay', '愉快的住宿', '快適な滞在', '즐거운 숙박');

/** How many reviews of its own a stay has; the others have a few that follow from their id. */
const COUNTS: Record<number, number> = { 1001: 25, 1003: 11, 1007: 0 };

export function createReviews(stays: Stay[], now: number): Review[] {
  const reviews: Review[] = [];
  const add = (stay: Stay, index: number, extra: Partial<Review> = {}) => {
    const sample = TEXTS[(stay.id + index) % TEXTS.length]!;
    const language = LOCALES[(stay.id + index) % LOCALES.length] as Locale;
    reviews.push({
      id: reviews.length + 1,
      stayId: stay.id,
      rating: sample.rating,
      language,
      texts: sample.texts,
      tags: sample.tags,
      isVerified: true,
      guest: GUESTS[(stay.id + index) % GUESTS.length]!,
      at: now - (3 + index * 11) * DAY_MS,
      ...(index % 4 === 1 && { hostResponse: { texts: THANKS, at: now - (2 + index * 11) * DAY_MS } }),
      ...(index % 3 === 2 && { aspects: { service: 5, value: 4 } }),
      ...extra,
    });
  };

  for (const stay of stays) {
    const count = COUNTS[stay.id] ?? (stay.id * 7) % (stay.id < 3000 ? 9 : 4);
    for (let index = 0; index < count; index += 1) {
      // The partner stay shows how 4.46 is worded.
      if (stay.id === 1003) add(stay, index, { rating: index === 0 ? 4.06 : 4.5 });
      else add(stay, index);
    }
    if (stay.id === 1003) {
      for (let index = 0; index < 30; index += 1) {
        const site = index % 2 ? 'Hotels.com' : 'Expedia';
        add(stay, index, { site, title: PARTNER_TITLE, tags: [], rating: index === 0 ? 3.8 : index < 15 ? 5 : 4 });
      }
    }
  }
  const hostel = stays.find(({ id }) => id === 1002);
  if (hostel) {
    add(hostel, 3, {
      orderId: 'T00000007',
      language: 'zh-tw',
      guest: { name: 'Mei Lin', from: COUNTRY_ID.TW },
      at: now - 30 * DAY_MS,
      hostResponse: { texts: THANKS, at: now - 29 * DAY_MS },
    });
  }
  return reviews;
}
