import type { Locale, Names } from '../basics.ts';
import { names, sameEverywhere } from '../locales.ts';

/** Products are sold in Chinese only, but whoever booked one may read the order in another language. */
const TRANSLATED = [
  names('Okinawa cruise, 5 days', '沖繩五日郵輪', '沖縄クルーズ 5 日間', '오키나와 크루즈 5일'),
  names('Inside cabin for two', '內艙雙人房', '内側客室（2 名様）', '내측 객실 (2인)'),
  names('eSIM for Japan', '日本 eSIM', '日本 eSIM', '일본 eSIM'),
  names('Japan, 7 days without limit', '日本 7 天吃到飽', '日本 7 日間 使い放題', '일본 7일 무제한'),
  names('Guided tour of the Palace Museum', '故宮深度導覽', '故宮博物院ガイドツアー', '고궁박물원 가이드 투어'),
  names('Guide in Chinese', '中文導覽', '中国語ガイド', '중국어 가이드'),
  names('Jiufen by car, 1 day', '九份包車一日遊', '九份チャーター 1 日観光', '지우펀 전세차 당일 여행'),
  names('Jiufen and Shifen, 1 day', '九份十分一日遊', '九份・十分 1 日ツアー', '지우펀·스펀 당일 투어'),
  names('Departure', '出發時間', '出発時刻', '출발 시간'),
  names('9:00 a.m.', '上午 9:00', '午前 9:00', '오전 9:00'),
  names('Lunch', '午餐', '昼食', '점심'),
  names('Taipei Main Station, exit East 3', '台北車站東三門', '台北駅 東 3 門', '타이베이역 동3문'),
  names('Shilin Night Market', '士林夜市', '士林夜市', '스린 야시장'),
  names('Do you eat no meat?', '是否吃素？', 'ベジタリアンですか？', '채식하시나요?'),
  names('Yes', '是', 'はい', '예'),
  names('No', '否', 'いいえ', '아니요'),
  names(
    'What do you want to see first?',
    '想先看哪個展區？',
    'どの展示から見たいですか？',
    '어느 전시부터 보고 싶으세요?',
  ),
  names('Jade', '玉器', '玉器', '옥기'),
  names('Paintings', '書畫', '書画', '서화'),
];

export function translate(text: string): Names {
  return TRANSLATED.find((known) => known['zh-tw'] === text) ?? sameEverywhere(text);
}

/** The same for all texts of a record. */
export function translateAll<T>(record: T, locale: Locale): T {
  return JSON.parse(JSON.stringify(record), (_, value) =>
    typeof value === 'string' ? translate(value)[locale] : value,
  );
}
