import { type MessageKey, useLocale } from '@/core/locale';
import type { THSRTicketCounts } from '@/data/http';
import { ADD_ON_TYPE_TICKET_TIPS, type AddOnType } from '@/data/rules/rail';
import {
  Description,
  DescriptionWrapper,
  Section,
  StyledNumberPicker,
  TicketWrapper,
  Title,
} from '@/features/rail-tickets/blocks/tripSelection.styles';
import { AddOnLeftPeopleCountBlock, AddOnLeftPeopleCountText } from './AddOnTicketSection.styles';

const TICKETS: { type: keyof THSRTicketCounts; title: MessageKey; subtitle: MessageKey }[] = [
  { type: 'adult', title: 'ticket.type_adult.fare', subtitle: 'ticket.type.des_adult.fare' },
  { type: 'senior', title: 'ticket.type_senior.fare', subtitle: 'ticket.type.des_senior.fare' },
  { type: 'disabled', title: 'ticket.type_disable.fare', subtitle: 'ticket.type.des_disable.fare' },
  { type: 'child', title: 'ticket.type_child.fare', subtitle: 'ticket.type.des_child.fare' },
];

type AddOnTicketSectionProps = {
  addOnType: AddOnType;
  counts: THSRTicketCounts;
  /** How many more tickets may be taken. */
  remaining: number;
  onChange: (type: keyof THSRTicketCounts, count: number) => void;
};

/** How many tickets of each kind are added. */
export function AddOnTicketSection({ addOnType, counts, remaining, onChange }: AddOnTicketSectionProps) {
  const { t } = useLocale();
  return (
    <Section>
      <Title>{`${t('ticket.type.select_title')} (${t(ADD_ON_TYPE_TICKET_TIPS[addOnType])})`}</Title>
      <DescriptionWrapper>
        <Description>{t('ticket.type.select_description')}</Description>
        {remaining !== 0 && (
          <AddOnLeftPeopleCountBlock testID="thsr-upselling-remaining">
            <AddOnLeftPeopleCountText>
              {t('pre-check_add_on_remain_passenger', { count: remaining })}
            </AddOnLeftPeopleCountText>
          </AddOnLeftPeopleCountBlock>
        )}
      </DescriptionWrapper>
      <TicketWrapper>
        {TICKETS.map(({ type, title, subtitle }) => (
          <StyledNumberPicker
            key={type}
            testID={`thsr-upselling-ticket-${type}`}
            labelTitle={t(title)}
            labelSubtitle={t(subtitle)}
            value={counts[type]}
            minValue={0}
            maxValue={counts[type] + remaining}
            allowTyping
            onChange={(count) => {
              // The stepper also repeats the count that it was given.
              if (count !== counts[type]) onChange(type, count);
            }}
          />
        ))}
      </TicketWrapper>
    </Section>
  );
}
