import type { MessageKey } from '@/core/locale';
import type { FlightLeg } from '@/data/http';

export const FLIGHT_STATUS = { UNDEFINED: 0, OUTBOUND: 1, MIDDLE: 2, INBOUND: 3 } as const;

export const STATUS_TEXT_MAP: Partial<Record<number, MessageKey>> = {
  [FLIGHT_STATUS.OUTBOUND]: 'view_git_block_inblock_flight_tag_outbound',
  [FLIGHT_STATUS.MIDDLE]: 'view_git_block_inblock_flight_tag_middle',
  [FLIGHT_STATUS.INBOUND]: 'view_git_block_inblock_flight_tag_inbound',
};

type LegKind = Pick<FlightLeg, 'status'>;

/** Flights of one kind stand together; those of no known kind stand apart. */
export function shouldShowDivider(isLast: boolean, nextLeg: LegKind | undefined, leg: LegKind): boolean {
  return !isLast && (nextLeg?.status !== leg.status || !leg.status);
}

/** The kind of a flight is named on the first of its run. */
export const isFirstOfRun = (leg: LegKind, previous?: LegKind): boolean =>
  leg.status !== FLIGHT_STATUS.UNDEFINED && leg.status !== previous?.status;
