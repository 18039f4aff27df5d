import type { Messages } from '../Messages';

export const preCheck = {
  'pre-check.block.add.on_cancel.policy': [
    '退款近 100%：退還已付金額，每張票酌收手續費 20 元',
    'Close to 100%: the amount paid less a handling fee of TWD 20 per ticket',
    'ほぼ 100% 返金：1 枚につき手数料 TWD 20 を差し引いた金額',
    '약 100% 환불: 승차권 1장당 수수료 TWD 20을 제외한 금액',
  ],
  'pre-check.error_29_train.number.no.show': [
    '此日期尚未開放選擇車次',
    "Trains can't be chosen for this date yet",
    'この日付の列車はまだ選択できません',
    '아직 이 날짜의 열차를 선택할 수 없습니다',
  ],
  'pre-check_add_on_important_note': ['重要須知', 'Important notes', '重要事項', '중요 안내'],
  'pre-check_add_on_remain_passenger': [
    '還可加購 %{count} 人',
    'You can add tickets for %{count} more',
    'あと %{count} 名分を追加できます',
    '%{count}명 더 추가할 수 있습니다',
  ],
  'pre-check_block_add_on_cancel_policy': [
    '退款近 100%：退還已付金額，每張票酌收手續費 20 元',
    'Close to 100%: the amount paid less a handling fee of TWD 20 per ticket',
    'ほぼ 100% 返金：1 枚につき手数料 TWD 20 を差し引いた金額',
    '약 100% 환불: 승차권 1장당 수수료 TWD 20을 제외한 금액',
  ],
  'pre-check_block_add_on_inbound': ['回程', 'Return', '復路', '오는 편'],
  'pre-check_block_add_on_main_order': ['主商品訂單', 'Main product order', 'メイン商品の予約', '기본 상품 예약'],
  'pre-check_block_add_on_option': ['選擇加購項目', 'Choose what to add', '追加する乗車券を選択', '추가할 승차권 선택'],
  'pre-check_block_add_on_outbound': ['去程', 'Outbound', '往路', '가는 편'],
  'pre-check_block_add_on_round_trip': ['來回', 'Round trip', '往復', '왕복'],
  'pre-check_error_minNoPerson_limit': [
    '此房型的成人佔床+孩童佔床總人數須至少為%{count}人',
    'At least %{count} guests must have a bed in this room',
    'この客室は、ベッドを使用する大人と子どもの合計が %{count} 名以上必要です',
    '이 객실은 침대를 사용하는 성인과 어린이가 합계 %{count}명 이상이어야 합니다',
  ],
  'pre-check_ticket_select_inbound': ['回程', 'Return', '復路', '오는 편'],
  'pre-check_ticket_select_outbound': ['去程', 'Outbound', '往路', '가는 편'],
  'pre-check_upselling_detail': ['加購明細', 'Add-on details', '追加内容', '추가 구매 내역'],
  'pre-check_upselling_people_count': ['%{count} 人', '%{count} passenger(s)', '%{count} 名', '%{count}명'],
} satisfies Messages;
