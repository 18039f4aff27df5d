import { type MessageKey, useLocale } from '@/core/locale';
import { TICKET_FREE_CHILD_PURCHASE_LIMIT } from '@/data/rules/rail';
import {
  Description,
  DescriptionWrapper,
  ErrorMessageText,
  ErrorMessageWrapper,
  ExclamationIcon,
  Section,
  StyledNumberPicker,
  TicketWrapper,
  Title,
} from '@/features/rail-tickets/blocks/tripSelection.styles';
import { useFieldRef } from '@/ui/form/FormErrorContext';
import { getMaxCounts, type PassengerCounts, type PassengerType, type People } from './ticketCounts';

type TicketSectionProps = {
  people: People;
  counts: PassengerCounts;
  onChange: (counts: PassengerCounts) => void;
  /** Somebody has no ticket, and the guest has begun to choose trains. */
  isShortfallShown: boolean;
};

const TICKETS: { type: PassengerType; title: MessageKey; subtitle: MessageKey; isForChildren?: boolean }[] = [
  { type: 'adult', title: 'ticket.type_adult.fare', subtitle: 'ticket.type.des_adult.fare' },
  { type: 'senior', title: 'ticket.type_senior.fare', subtitle: 'ticket.type.des_senior.fare' },
  { type: 'disabled', title: 'ticket.type_disable.fare', subtitle: 'ticket.type.des_disable.fare' },
  { type: 'child', title: 'ticket.type_child.fare', subtitle: 'ticket.type.des_child.fare', isForChildren: true },
  { type: 'freeChild', title: 'ticket_type_child_free', subtitle: 'Bed.type.des_toddler', isForChildren: true },
];

/** Gives every guest of the stay a kind of ticket. */
export function TicketSection({ people, counts, onChange, isShortfallShown }: TicketSectionProps) {
  const { t } = useLocale();
  const maxCounts = getMaxCounts(counts, people);
  const hasChildren = people.child + people.childNotOccupyBed > 0;

  function getSubtitle(type: PassengerType, subtitle: MessageKey) {
    return type === 'freeChild' && counts.freeChild > 0
      ? t('ticket_type_des_child_free_with_limit', { count: TICKET_FREE_CHILD_PURCHASE_LIMIT })
      : t(subtitle);
  }

  return (
    <Section>
      <Title ref={useFieldRef('tickets')}>{t('ticket.type.select_title')}</Title>
      <DescriptionWrapper>
        <Description>{t('ticket.type.select_description')}</Description>
        {!!isShortfallShown && (
          <ErrorMessageWrapper testID="thsr-bnb-precheck-shortfall">
            <ExclamationIcon />
            <ErrorMessageText>{t('ticket.type.select.error_inequal.people.number')}</ErrorMessageText>
          </ErrorMessageWrapper>
        )}
      </DescriptionWrapper>
      <TicketWrapper>
        {TICKETS.filter(({ isForChildren }) => !isForChildren || hasChildren).map(({ type, title, subtitle }) => (
          <StyledNumberPicker
            key={type}
            testID={`thsr-bnb-precheck-number-picker-${type}-ticket`}
            labelTitle={t(title)}
            labelSubtitle={getSubtitle(type, subtitle)}
            value={counts[type]}
            minValue={0}
            maxValue={maxCounts[type]}
            allowTyping
            onChange={(count) => {
              // The stepper also repeats the count that it was given.
              if (count !== counts[type]) onChange({ ...counts, [type]: count });
            }}
          />
        ))}
      </TicketWrapper>
    </Section>
  );
}
