/*
 * Draws the trips of a booking and, below them, one row for each kind of ticket in it. Either trip
 * may be absent: the counts are read from the outbound trip or else from the inbound one, and
 * having both changes only the wording of the counts and adds a divider. Free children come in as
 * a separate number, since they are not among the counted kinds.
 */
import { Fragment, type ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { type FlatLeg, SingleItinerary } from '../SingleItinerary';
import {
  Divider,
  Header,
  ItineraryArea,
  Label,
  TicketArea,
  TicketRow,
  Title,
  Value,
  Wrapper,
} from './THSRTicketInfo.styles';

export type THSRTicketInfoProps = {
  /**
   * Null and undefined both leave a trip out. With neither trip the band stays empty and no
   * counted ticket row is drawn.
   */
  outbound?: FlatLeg | null;
  inbound?: FlatLeg | null;
  /** The railway does not sell seats for these days yet: the trains are not known. */
  isOverBookableDay?: boolean;
  /** Children who travel without a ticket. */
  freeChildCount?: number;
  /** A notice for as long as the trains are not known. */
  children?: ReactNode;
};

/**
 * The rows appear in this order. `type` is also the name of the count on a `FlatLeg`; `as const`
 * keeps it a literal, so that it can index the trip.
 */
const TICKETS = [
  { type: 'adult', label: 'ticket.type_adult.fare_with_age' },
  { type: 'senior', label: 'ticket.type_senior.fare_with_age' },
  { type: 'disabled', label: 'ticket.type_disable.fare_with_description' },
  { type: 'child', label: 'ticket.type_child.fare_with_age' },
] as const;

/** The trains of a booking and how many tickets of each kind it has. */
export function THSRTicketInfo({
  outbound,
  inbound,
  isOverBookableDay = false,
  freeChildCount = 0,
  children,
}: THSRTicketInfoProps) {
  const { t } = useLocale();
  // Both trips are for the same passengers.
  const counts = outbound ?? inbound;
  // A missing count is taken as 0 and gets no row. With 2 adults, 0 seniors and 1 child the rows
  // are adult and child, and the divider, drawn from index 1 on, falls between them.
  const tickets = TICKETS.filter(({ type }) => (counts?.[type] ?? 0) > 0);
  const countText =
    outbound && inbound ? 'check.block.inblock_title.round_trip_ticket_count' : 'check_block_add_on_one_way_count';

  return (
    <Wrapper testID="thsr-ticket-info">
      <Header>
        <Title>{t('check.block.inblock_title.train_ticket_info')}</Title>
      </Header>
      {!!isOverBookableDay && children}
      <ItineraryArea>
        {!!outbound && (
          <SingleItinerary
            {...outbound}
            title={t('view_git_block_inblock_flight_tag_outbound')}
            isOverBookableDay={isOverBookableDay}
            testID="order-detail-outbound-itinerary"
          />
        )}
        {!!outbound && !!inbound && <Divider />}
        {!!inbound && (
          <SingleItinerary
            {...inbound}
            title={t('view_git_block_inblock_flight_tag_inbound')}
            isOverBookableDay={isOverBookableDay}
            testID="order-detail-inbound-itinerary"
          />
        )}
      </ItineraryArea>
      <TicketArea>
        {tickets.map(({ type, label }, index) => (
          <Fragment key={type}>
            {index > 0 && <Divider />}
            <TicketRow>
              <Label>{t(label)}</Label>
              <Value>{t(countText, { count: counts?.[type] })}</Value>
            </TicketRow>
          </Fragment>
        ))}
        {freeChildCount > 0 && (
          <>
            <Divider />
            <TicketRow>
              <Label>{t('ticket_type_child_free')}</Label>
              <Value>{freeChildCount}</Value>
            </TicketRow>
          </>
        )}
      </TicketArea>
    </Wrapper>
  );
}
