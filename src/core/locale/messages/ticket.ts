import type { Messages } from '../Messages';

export const ticket = {
  'ticket.type.des_child.fare': ['6 歲至未滿 12 歲', 'Aged 6 to 11', '6 歳以上 12 歳未満', '6세 이상 12세 미만'],
  ticket_type_child_free: ['免票孩童', 'Children travelling free', '無料の子ども', '무료 어린이'],
} satisfies Messages;
