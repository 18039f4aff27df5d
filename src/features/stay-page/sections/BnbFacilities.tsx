import { useLocale } from '@/core/locale';
import type { FacilityGroup } from '@/data/http';
import { Block, BlockTitle } from '@/ui/widgets/detailPage';
import { FacilityList } from './FacilityList';

type BnbFacilitiesProps = { partnerNameHash?: string; bnbFacility?: readonly FacilityGroup[] };

export function BnbFacilities({ partnerNameHash, bnbFacility = [] }: BnbFacilitiesProps) {
  const { t } = useLocale();
  return (
    <Block>
      <BlockTitle>{t('view.title.service_facilities')}</BlockTitle>
      <FacilityList partnerNameHash={partnerNameHash} facilities={bnbFacility} />
    </Block>
  );
}
