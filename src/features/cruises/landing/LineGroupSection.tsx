/*
 * Draws the editors' block as a card and, on a press, reports a joined group before it opens the
 * link that the card hands over. All props except lineGroup form the visit that goes into the
 * report.
 */
import { GA_STANDARD_EVENT } from '@/core/tracking';
import type { CruiseActionBlock } from '@/data/http';
import { openLink } from '@/features/content/blocks/openLink';
import { ActionCard } from './ActionCard';
import { type CruiseVisit, reportCruiseLead } from './cruisePageReports';

type LineGroupSectionProps = CruiseVisit & { lineGroup?: CruiseActionBlock };

/** The way into a chat group of cruise guests. */
export function LineGroupSection({ lineGroup = {}, ...visit }: LineGroupSectionProps) {
  return (
    <ActionCard
      testID="cruise-line-group-btn"
      block={lineGroup}
      onPress={(url) => {
        reportCruiseLead(GA_STANDARD_EVENT.JOIN_GROUP, visit);
        openLink(url);
      }}
    />
  );
}
