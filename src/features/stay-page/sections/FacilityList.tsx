import { type MessageKey, useLocale } from '@/core/locale';
import { FACILITY_TYPE_SAFETY_SECURITY } from '@/core/utils';
import type { Facility, FacilityGroup } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { SectionTitle } from '@/ui/widgets/detailPage';
import { FeaturesLabel } from '@/ui/widgets/FeaturesLabel';
import { FacilitySection } from './FacilityList.styles';
import { Highlight as FacilityItems } from './Highlight';
import { ShowMoreSection } from './ShowMoreSection';

type FacilityListProps = { partnerNameHash?: string; facilities: readonly FacilityGroup[] };

const MEALS = new Map<string, MessageKey>([
  ['afternoon-tea', 'view.wording.afternoon_tea'],
  ['breakfast', 'view.wording.breakfast'],
  ['dinner', 'view.wording.dinner'],
  ['lunch', 'view.wording.lunch'],
]);

/** A stay's facilities by group; those that it lacks are struck through. */
export function FacilityList({ partnerNameHash, facilities }: FacilityListProps) {
  const { t } = useLocale();

  function getText({ name, owned, shouldPay, isPaid }: Facility) {
    const meal = MEALS.get(name);
    const text = meal ? t(meal) : name;
    return owned && shouldPay ? `${text}(${t(isPaid ? 'view.wording.paid' : 'view.wording.free')})` : text;
  }

  return (
    <ShowMoreSection>
      {facilities.map(({ facilityType, type, typeName, bnbFacilities }, index) => {
        // This partner's stays say nothing of the safety that they lack.
        const hidesMissing =
          partnerNameHash === PARTNER_NAME_HASH.Halcyra && Number(facilityType) === FACILITY_TYPE_SAFETY_SECURITY;
        const shown = hidesMissing ? bnbFacilities.filter(({ owned }) => owned) : bnbFacilities;
        if (hidesMissing && shown.length === 0) return null;
        return (
          <FacilitySection key={type} testID={`facility-group-${type}`} $isFirst={index === 0}>
            <SectionTitle>{typeName}</SectionTitle>
            <FacilityItems>
              {shown.map((facility) => (
                <FeaturesLabel
                  key={facility.id}
                  iconName={facility.icon || undefined}
                  text={getText(facility)}
                  isSupported={facility.owned}
                />
              ))}
            </FacilityItems>
          </FacilitySection>
        );
      })}
    </ShowMoreSection>
  );
}
