/*
 * Shows the editors' offer for group travel on a dark background, with a button that reports a
 * lead and then opens the offer's link. All props except mice form the visit that the report
 * carries.
 */
import { GA_STANDARD_EVENT } from '@/core/tracking';
import type { CruiseActionBlock } from '@/data/http';
import { openLink } from '@/features/content/blocks/openLink';
import {
  CentredContent,
  DecorativeLine,
  LightDescription,
  LightTitle,
  OutlinedButton,
  OutlinedButtonText,
  Wrapper,
} from './ActionCard.styles';
import { ActionPicture } from './ActionPicture';
import { type CruiseVisit, reportCruiseLead } from './cruisePageReports';

type MiceSectionProps = CruiseVisit & { mice?: CruiseActionBlock };

/** For companies that travel as a group. */
export function MiceSection({ mice = {}, ...visit }: MiceSectionProps) {
  // An absent block counts as an empty one, so the section still renders, with its texts
  // undefined.
  const { title, description, imageUrl, btn, url } = mice;

  function ask() {
    // Without a link a press is neither reported nor followed, so each reported lead has a page to
    // open.
    if (!url) return;
    reportCruiseLead(GA_STANDARD_EVENT.WORKING_LEAD, visit);
    openLink(url);
  }

  return (
    <Wrapper $isDark>
      <ActionPicture imageUrl={imageUrl} />
      <CentredContent>
        <DecorativeLine />
        <LightTitle>{title}</LightTitle>
        <LightDescription>{description}</LightDescription>
        <OutlinedButton testID="cruise-mice-btn" role="button" onPress={ask}>
          <OutlinedButtonText>{btn}</OutlinedButtonText>
        </OutlinedButton>
        <DecorativeLine $isTurned />
      </CentredContent>
    </Wrapper>
  );
}
