import type { Messages } from '../Messages';

export const order = {
  order_detail_add_on_button: ['加購高鐵票', 'Add THSR tickets', '高速鉄道乗車券を追加', '고속철도 승차권 추가'],
  'order_list.announcement_1': [
    '查看您的訂單，請先',
    'To see your orders, please',
    '予約を確認するには',
    '예약을 확인하려면',
  ],
  'order_list.announcement_2': ['登入 / 註冊', 'log in or register', 'ログイン・会員登録', '로그인 / 회원가입'],
  'order_list.no_result': ['目前沒有訂單', 'You have no orders yet', '予約はまだありません', '아직 예약이 없습니다'],
  order_list_THSR_upselling_29days_limit: [
    '高鐵票於乘車日前 29 天開放加購，請於開放後再回到此訂單加購車票。',
    'THSR tickets can be added from 29 days before travel. Please come back to this order then.',
    '高速鉄道乗車券は乗車日の 29 日前から追加できます。受付開始後に、この予約からお手続きください。',
    '고속철도 승차권은 탑승일 29일 전부터 추가할 수 있습니다. 판매가 시작되면 이 예약에서 다시 추가해 주세요.',
  ],
  order_list_THSR_upselling_29days_limit_v2: [
    '高鐵票於乘車日前 29 天開放加購',
    'THSR tickets can be added from 29 days before travel',
    '高速鉄道乗車券は乗車日の 29 日前から追加できます',
    '고속철도 승차권은 탑승일 29일 전부터 추가할 수 있습니다',
  ],
  order_list_THSR_upselling_4days_limit: [
    '入住超過 4 天，去程與回程請分開加購',
    'For stays longer than 4 days, please add the outbound and return tickets separately',
    '4 日を超えるご滞在の場合、往路と復路は別々に追加してください',
    '4일을 초과하는 숙박은 가는 편과 오는 편을 따로 추가해 주세요',
  ],
} satisfies Messages;
