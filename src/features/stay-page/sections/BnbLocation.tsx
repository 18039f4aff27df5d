import type { GestureResponderEvent } from 'react-native';

import { useLocale } from '@/core/locale';
import type { Coordinate } from '@/data/http';
import { Block, BlockTitle, SectionContent, SectionSpace } from '@/ui/widgets/detailPage';
import { AddressText } from './BnbLocation.styles';
import { MapSection } from './MapSection';

type BnbLocationProps = {
  location: Coordinate;
  showPreciseLocation?: boolean;
  formattedAddress?: string;
  navToBnbMapPage: (event: GestureResponderEvent) => void;
};

export function BnbLocation({
  location,
  showPreciseLocation = false,
  formattedAddress = '',
  navToBnbMapPage,
}: BnbLocationProps) {
  const { t } = useLocale();
  return (
    <Block>
      <BlockTitle>{t('view.title.location')}</BlockTitle>
      <MapSection
        latitude={location.lat}
        longitude={location.lng}
        showPreciseLocation={showPreciseLocation}
        onMapPress={navToBnbMapPage}
      />
      <SectionSpace />
      <SectionContent>{formattedAddress}</SectionContent>
      {!showPreciseLocation && (
        <AddressText textBreakStrategy="simple">{t('view.wording.get_complete_address_after_booking')}</AddressText>
      )}
    </Block>
  );
}
