/*
 * Keeps a fixed table of labels with their texts in four languages, looked up by a text key.
 * Nothing is computed beyond `names`, which is called as the module loads and gets its texts in
 * one order: English, Chinese, Japanese, Korean. `type` tells the kinds of tag apart, while
 * `priority` orders them across the kinds.
 */
import type { Names } from '../basics.ts';
import { names } from '../locales.ts';

/** 1 is a property tag, 2 a campaign, 3 a mark of quality. */
export interface Tag {
  type: 1 | 2 | 3;
  /** The smallest comes first. */
  priority: number;
  /**
   * Not unique: four tags share `star`, so an icon can't tell which tag it stands for.
   */
  icon: string;
  names: Names;
  descriptions: Names;
  /** What a campaign says when it is opened, in markdown. */
  content?: Names;
  /** Can be searched for, but is offered nowhere. */
  isHidden?: boolean;
}

/**
 * The order of the entries isn't the order of `priority`: `hidden-tag` with 90 stands before
 * `summer-sale` with 20, so a list in order has to be sorted. The numbers leave gaps between the
 * kinds: marks of quality have 1 to 3, property tags start at 10 and the campaign has 20. A key
 * that isn't here gives undefined.
 */
export const TAGS: Record<string, Tag> = {
  'new-bnb': {
    type: 3,
    priority: 1,
    icon: 'star',
    names: names('New', '新上架', '新着', '신규'),
    descriptions: names('New at Orvane', '最近加入 Orvane', 'Orvane の新しい宿', 'Orvane의 새로운 숙소'),
  },
  'choice-bnb': {
    type: 3,
    priority: 2,
    icon: 'star',
    names: names('Choice stay', '優選旅宿', '厳選宿', '추천 숙소'),
    descriptions: names('Chosen by our team', '由我們的團隊精選', 'スタッフ厳選', '저희 팀이 엄선한 숙소'),
  },
  'new-open': {
    type: 3,
    priority: 3,
    icon: 'star',
    names: names('Newly opened', '新開幕', '新規オープン', '신규 오픈'),
    descriptions: names('Opened this year', '今年開幕', '今年オープン', '올해 오픈'),
  },
  'hot-spring': {
    type: 1,
    priority: 10,
    icon: 'hot-spring',
    names: names('Hot spring', '溫泉', '温泉', '온천'),
    descriptions: names('Bathe in the house', '館內享受泡湯', '館内で入浴', '숙소에서 온천욕을 즐기세요'),
  },
  'family-friendly': {
    type: 1,
    priority: 11,
    icon: 'baby-crib',
    names: names('Good for families', '親子友善', 'ファミリー向け', '가족 친화'),
    descriptions: names(
      'Cots and toys are ready',
      '備有嬰兒床與玩具',
      'ベビーベッドとおもちゃ完備',
      '아기 침대와 장난감 완비',
    ),
  },
  'near-station': {
    type: 1,
    priority: 12,
    icon: 'train',
    names: names('Near a station', '鄰近車站', '駅近', '역 근처'),
    descriptions: names('Within 15 minutes on foot', '步行 15 分鐘內', '徒歩 15 分以内', '도보 15분 이내'),
  },
  'hidden-tag': {
    type: 1,
    priority: 90,
    icon: 'star',
    isHidden: true,
    names: names('Partner stay', '合作旅宿', '提携宿', '제휴 숙소'),
    descriptions: names('For partners', '合作夥伴專屬', '提携先限定', '제휴사 전용'),
  },
  'summer-sale': {
    type: 2,
    priority: 20,
    icon: 'tag',
    names: names('Limited offer', '限時優惠', '期間限定セール', '기간 한정 할인'),
    descriptions: names('10% off double rooms', '雙人房 9 折優惠', 'ダブルルーム 10% 割引', '더블룸 10% 할인'),
    content: names(
      '## Limited offer\n\nBook a double room now and pay **10% less** for every night.',
      '## 限時優惠\n\n立即預訂雙人房，每晚享 **9 折**優惠。',
      '## 期間限定セール\n\nダブルルームを今予約すると全泊 **10% 割引**です。',
      '## 기간 한정 할인\n\n지금 더블룸을 예약하면 매일 밤 **10% 할인**됩니다.',
    ),
  },
};
