/*
 * Draws a row for each kind of ticket, with its label, ages and price, and either a stepper or a
 * sold-out text. The counts are read from the package module store on render and written back
 * through setCount, so a change in the store redraws the rows.
 */
import { useLocale } from '@/core/locale';
import type { TicketOffering } from '@/data/http';
import { sortTicketOfferings, TICKET_LABEL_MAP, TICKET_TYPE } from '@/data/rules/packageTickets';
import { NumberPicker } from '@/ui/form/NumberPicker';
import { getTicketAges } from './getTicketAges';
import { Label, Price, Row, Rows, Texts } from './OfferingPicker.styles';
import { usePackageModuleStore } from './usePackageModuleStore';

/**
 * Typed by any number, since an offering's id need not have a label. Such a kind gives undefined
 * here and is shown without its label.
 */
const LABELS: Partial<Record<number, (typeof TICKET_LABEL_MAP)[keyof typeof TICKET_LABEL_MAP]>> = TICKET_LABEL_MAP;

/** How many tickets of each kind are booked. */
export function TicketOfferingPicker({ ticketOfferings }: { ticketOfferings: readonly TicketOffering[] }) {
  const { t, formatMoney } = useLocale();
  const { ticketOfferingQuantity } = usePackageModuleStore();
  // getTicketAges reads the next entry to find where a range begins, so it must be given this
  // sorted list and an index into it.
  const offerings = sortTicketOfferings(ticketOfferings);

  return (
    <Rows>
      {offerings.map(({ id, price, inventory }, index) => {
        const label = LABELS[id];
        const ages = getTicketAges(offerings, index);
        const name = `${label ? t(label) : ''} ${ages ? t('package_view_ticket_age', ages) : ''}`;
        return (
          <Row key={id} testID={`ticket-offering-${id}`}>
            <Texts>
              <Label>{name}</Label>
              <Price>{formatMoney(price)}</Price>
            </Texts>
            {inventory === 0 ? (
              <Price>{t('package_view_package_sold_out')}</Price>
            ) : (
              <NumberPicker
                aria-label={name}
                testID={`ticket-${id}`}
                allowTyping
                value={ticketOfferingQuantity[id] ?? 0}
                minValue={id === TICKET_TYPE.ADULT ? 1 : 0}
                maxValue={inventory}
                onChange={(count) => setCount(id, count)}
              />
            )}
          </Row>
        );
      })}
    </Rows>
  );
}

/**
 * Reads the store at the moment of the call, so the spread below keeps the latest counts of the
 * other kinds.
 */
function setCount(kind: number, count: number) {
  const { ticketOfferingQuantity, setTicketOfferingQuantity } = usePackageModuleStore.getState();
  // The stepper also tells what it shows, which asks for no new price.
  if ((ticketOfferingQuantity[kind] ?? 0) === count) return;
  setTicketOfferingQuantity({ ...ticketOfferingQuantity, [kind]: count });
}
