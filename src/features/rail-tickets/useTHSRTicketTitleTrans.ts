import { type MessageKey, useLocale } from '@/core/locale';

const TICKET_TEXTS: Partial<Record<string, { name: MessageKey; age: MessageKey }>> = {
  adult: { name: 'ticket.type_adult.fare', age: 'ticket.type.des_adult.fare' },
  child: { name: 'ticket.type_child.fare', age: 'ticket.type.des_child.fare' },
  senior: { name: 'ticket.type_senior.fare', age: 'ticket.type.des_senior.fare' },
  disabled: { name: 'ticket.type_disable.fare', age: 'ticket.type.des_disable.fare' },
  freeChild: { name: 'ticket_type_child_free', age: 'ticket_type_des_child_free' },
};

/** Titles such as "Passenger 1: Adult (Aged 12 and over)". */
export function useTHSRTicketTitleTrans() {
  const { t } = useLocale();

  function tTicketTitle(index: number, ticketType: string) {
    const texts = TICKET_TEXTS[ticketType];
    return t('check_guest.info_ticket_type', {
      index,
      ticketType: texts ? t(texts.name) : '',
      ageRange: texts ? t(texts.age) : '',
    });
  }

  return { tTicketTitle };
}
