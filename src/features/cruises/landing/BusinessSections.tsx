import type { CruiseBrandEntry } from '@/data/http';
import { B2aSection } from './B2aSection';
import type { CruiseVisit } from './cruisePageReports';
import { LineGroupSection } from './LineGroupSection';
import { MiceSection } from './MiceSection';

type BusinessSectionsProps = CruiseVisit & { page: Pick<CruiseBrandEntry, 'b2a' | 'mice' | 'lineGroup'> };

/** The invitations that end a page of cruises, as far as its file has them. */
export function BusinessSections({ page: { b2a, mice, lineGroup }, ...visit }: BusinessSectionsProps) {
  return (
    <>
      {!!b2a && <B2aSection b2a={b2a} />}
      {!!mice && <MiceSection mice={mice} {...visit} />}
      {!!lineGroup && <LineGroupSection lineGroup={lineGroup} {...visit} />}
    </>
  );
}
