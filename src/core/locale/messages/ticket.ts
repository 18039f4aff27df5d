import type { Messages } from '../Messages';

export const ticket = {
  'ticket.type.des_adult.fare': ['12 歲以上', 'Aged 12 and over', '12 歳以上', '12세 이상'],
  'ticket.type.des_child.fare': ['6 歲至未滿 12 歲', 'Aged 6 to 11', '6 歳以上 12 歳未満', '6세 이상 12세 미만'],
  'ticket.type.des_disable.fare': [
    '持身心障礙證明者與一名陪同者',
    'Holders of a disability certificate and one companion',
    '障がい者証明書をお持ちの方と付き添い 1 名',
    '장애인 증명서 소지자와 동반자 1명',
  ],
  'ticket.type.des_senior.fare': [
    '65 歲以上的本國國民',
    'Taiwanese nationals aged 65 and over',
    '65 歳以上の台湾籍の方',
    '65세 이상 대만 국민',
  ],
  'ticket.type.select.error_inequal.people.number': [
    '車票張數與入住人數不符',
    "The number of tickets doesn't match the guests",
    '乗車券の枚数が宿泊人数と一致しません',
    '승차권 수가 투숙 인원과 맞지 않습니다',
  ],
  'ticket.type.select_description': [
    '請為每位乘客選擇一張車票。',
    'Choose a ticket for each passenger.',
    'ご乗車になる方お一人につき1枚の乗車券を選択してください。',
    '승객 1명당 승차권 1장을 선택해 주세요.',
  ],
  'ticket.type.select_title': ['選擇票種', 'Choose ticket types', '乗車券の種類を選択', '승차권 종류 선택'],
  'ticket.type_adult.fare': ['全票', 'Adult', '大人', '성인'],
  'ticket.type_adult.fare_with_age': [
    '全票（12 歲以上）',
    'Adult (aged 12 and over)',
    '大人（12 歳以上）',
    '성인(12세 이상)',
  ],
  'ticket.type_child.fare': ['孩童票', 'Child', '子ども', '어린이'],
  'ticket.type_child.fare_with_age': [
    '孩童票（6 歲至未滿 12 歲）',
    'Child (aged 6 to 11)',
    '子ども（6 歳以上 12 歳未満）',
    '어린이(6세 이상 12세 미만)',
  ],
  'ticket.type_disable.fare': ['愛心票', 'Disabled', '障がい者', '장애인'],
  'ticket.type_disable.fare_with_description': [
    '愛心票（持身心障礙證明者）',
    'Disabled (with a certificate)',
    '障がい者（証明書をお持ちの方）',
    '장애인(증명서 소지자)',
  ],
  'ticket.type_senior.fare': ['敬老票', 'Senior', 'シニア', '경로'],
  'ticket.type_senior.fare_with_age': [
    '敬老票（65 歲以上）',
    'Senior (aged 65 and over)',
    'シニア（65 歳以上）',
    '경로(65세 이상)',
  ],
  ticket_type_child_free: ['免票孩童', 'Children traveling free', '無料の子ども', '무료 어린이'],
  ticket_type_des_child_free: [
    '未滿 6 歲且不佔位',
    'Under 6 without a seat',
    '6 歳未満・座席なし',
    '6세 미만, 좌석 미사용',
  ],
  ticket_type_des_child_free_with_limit: [
    '未滿 6 歲且不佔位，最多 %{count} 位',
    'Under 6 without a seat, up to %{count} children',
    '6 歳未満・座席なし、%{count} 名まで',
    '6세 미만, 좌석 미사용, 최대 %{count}명',
  ],
} satisfies Messages;
