/*
 * Builds the reviews for a list of stays. createReviews settles how many a stay gets, and its
 * inner add turns stay id and index into one number whose remainders choose language, sentences
 * and guest, so the same stays and the same now give the same reviews. The growing list also
 * numbers them, so the order of the stays decides the ids. Special cases pass an extra object,
 * which is laid over the generated review.
 */
import type { Locale, Names } from '../basics.ts';
import type { Review, Stay } from '../db.ts';
import { joinNames, LOCALES, names } from '../locales.ts';
import { COUNTRY_ID } from './countries.ts';

const DAY_MS = 86_400_000;

/** A review is one of these and one of the next. All of them hold for any house. */
const OPENINGS: Names[] = [
  names(
    'Spotless room and a comfortable bed.',
    '房間一塵不染，床也很舒服。',
    '部屋は清潔で、ベッドも快適でした。',
    '객실이 매우 깨끗하고 침대도 편했어요.',
  ),
  names('Exactly as in the pictures.', '跟照片完全一樣。', '写真のとおりでした。', '사진과 똑같았습니다.'),
  names(
    'A quiet place, where we slept very well.',
    '環境安靜，一覺到天亮。',
    '静かな場所で、ぐっすり眠れました。',
    '조용한 곳이라 푹 잘 잤어요.',
  ),
  names(
    'Kind people who know where to eat nearby.',
    '服務人員親切，還推薦了附近的美食。',
    'スタッフは親切で、近くのおいしいお店も教えてくれました。',
    '직원들이 친절하고 근처 맛집도 알려 주셨어요.',
  ),
  names(
    'A bright room with all that we needed.',
    '房間明亮，需要的東西都有。',
    '明るい部屋で、必要なものは揃っていました。',
    '객실이 밝고 필요한 것이 다 있었어요.',
  ),
];

/**
 * A complaint carries its own rating and an ending without one counts as 5, so stars and words
 * agree unless extra sets the rating. As 5 openings and 7 endings share no factor, 35 numbers in a
 * row give 35 different pairs.
 */
const ENDINGS: { texts: Names; rating?: number; tags?: string[] }[] = [
  {
    texts: names(
      'We would come back tomorrow.',
      '明天就想再來。',
      '明日にでもまた来たいです。',
      '내일이라도 또 오고 싶어요.',
    ),
  },
  {
    rating: 4,
    texts: names(
      'Only the Wi-Fi was a little slow in the evening.',
      '只是晚上 Wi-Fi 有點慢。',
      'ただ、夜は Wi-Fi が少し遅かったです。',
      '다만 저녁에는 와이파이가 조금 느렸어요.',
    ),
  },
  {
    tags: ['tag_shopping'],
    texts: names(
      'Cafés and a market are a short walk away.',
      '走幾步路就有咖啡館和市場。',
      'カフェや市場も歩いてすぐです。',
      '카페와 시장도 걸어서 금방이에요.',
    ),
  },
  {
    rating: 3,
    texts: names(
      'But the shower took long to get warm.',
      '但是熱水要等很久。',
      'でも、シャワーのお湯が出るまで時間がかかりました。',
      '하지만 샤워기에서 온수가 나오기까지 오래 걸렸어요.',
    ),
  },
  {
    texts: names('Well worth the price.', '價格很划算。', 'この料金なら大満足です。', '가격 대비 아주 만족스러워요.'),
  },
  {
    texts: names(
      'Next time we will stay a night longer.',
      '下次想多住一晚。',
      '次はもう一泊したいです。',
      '다음에는 하룻밤 더 묵고 싶어요.',
    ),
  },
  {
    rating: 4,
    texts: names(
      'We would have liked to check in earlier.',
      '如果能早一點入住就更好了。',
      'もう少し早くチェックインできると、なお良かったです。',
      '체크인이 조금 더 빨랐으면 좋겠어요.',
    ),
  },
];

/** Who writes in each language: family names and first names. */
const GUESTS: Record<Locale, { from: number; families: string[]; firsts: string[] }> = {
  'en-us': {
    from: COUNTRY_ID.GB,
    families: ['Baker', 'Clark', 'Evans', 'Hill', 'Ward'],
    firsts: ['Tom', 'Anna', 'Grace', 'Ben', 'Lucy', 'Max', 'Ruth'],
  },
  'zh-tw': {
    from: COUNTRY_ID.TW,
    families: ['林', '王', '陳', '張', '李'],
    firsts: ['怡君', '小明', '志豪', '淑芬', '家豪', '雅婷', '俊傑'],
  },
  'ja-jp': {
    from: COUNTRY_ID.JP,
    families: ['佐藤', '鈴木', '高橋', '田中', '伊藤'],
    firsts: ['花', '健太', '美咲', '翔', '陽子', '大輔', '愛'],
  },
  'ko-kr': {
    from: COUNTRY_ID.KR,
    families: ['김', '이', '박', '최', '정'],
    firsts: ['서연', '민준', '지우', '하은', '도윤', '수빈', '현우'],
  },
};

/**
 * The index is the combined number from add. As that is the stay id times 11 plus the place in the
 * stay's list, its remainder by 11 depends on the place alone: place 5 gives a deleted member in
 * any stay.
 */
function createGuest(language: Locale, index: number): Review['guest'] {
  const { from, families, firsts } = GUESTS[language];
  const family = families[index % families.length]!;
  const first = firsts[index % firsts.length]!;
  return {
    name: language === 'en-us' ? `${first} ${family}` : family + first,
    from,
    ...(index % 6 === 3 && { isAnonymous: true }),
    ...(index % 11 === 5 && { isDeletedMember: true }),
  };
}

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
    // Neighbours begin with other guests and sentences.
    const at = stay.id * 11 + index;
    // For stay 1001 and index 0 the number is 11011: remainder 1 by five takes the opening about
    // the pictures, and remainder 0 by seven takes the ending about tomorrow, rated 5.
    const language = LOCALES[at % LOCALES.length]!;
    const opening = OPENINGS[at % OPENINGS.length]!;
    const ending = ENDINGS[at % ENDINGS.length]!;
    // The id is read before the push, so ids run from 1 without gaps. Index 0 lies 3 days back and
    // every further one 11 days more; an answer comes a day after its review, as at index 1 with
    // 14 and 13 days. extra stands last, so that it wins.
    reviews.push({
      id: reviews.length + 1,
      stayId: stay.id,
      rating: ending.rating ?? 5,
      language,
      texts: joinNames((part, locale) => [part(opening), part(ending.texts)].join(/^(zh|ja)/.test(locale) ? '' : ' ')),
      tags: ending.tags ?? [],
      isVerified: true,
      guest: createGuest(language, at),
      at: now - (3 + index * 11) * DAY_MS,
      ...(index % 4 === 1 && { hostResponse: { texts: THANKS, at: now - (2 + index * 11) * DAY_MS } }),
      ...(index % 3 === 2 && { aspects: { service: 5, value: 4 } }),
      ...extra,
    });
  };

  for (const stay of stays) {
    // The ?? keeps the 0 of stay 1007, which || would replace. Stay 1002 has no entry and gets
    // 7014 % 9 = 3.
    const count = COUNTS[stay.id] ?? (stay.id * 7) % (stay.id < 3000 ? 9 : 4);
    // For 1003, one 4.06 and ten of 4.5 make 49.06, which over its 11 reviews is 4.46. Another
    // count would need other ratings.
    for (let index = 0; index < count; index += 1) {
      // The partner stay shows how 4.46 is worded.
      if (stay.id === 1003) add(stay, index, { rating: index === 0 ? 4.06 : 4.5 });
      else add(stay, index);
    }
    // The reviews from partner sites meet the same average: 3.8 + 14 × 5 + 15 × 4 = 133.8, over
    // 30. Their indexes start at 0 again, so the first eleven repeat guests, sentences and dates
    // of the stay's own reviews.
    if (stay.id === 1003) {
      for (let index = 0; index < 30; index += 1) {
        const site = index % 2 ? 'Hotels.com' : 'Expedia';
        add(stay, index, { site, title: PARTNER_TITLE, tags: [], rating: index === 0 ? 3.8 : index < 15 ? 5 : 4 });
      }
    }
  }
  const hostel = stays.find(({ id }) => id === 1002);
  if (hostel) {
    // Index 3 follows the three reviews that this stay has from the loop. The guest given here
    // replaces the generated one whole.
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
