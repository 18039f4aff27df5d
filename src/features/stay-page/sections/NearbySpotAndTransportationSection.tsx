import type { GestureResponderEvent } from 'react-native';

import { useLocale } from '@/core/locale';
import { SPOT_TYPE } from '@/core/utils';
import type { NearbySpot } from '@/data/http';
import { Block, BlockTitle, SectionContent } from '@/ui/widgets/detailPage';
import { FeaturesLabel } from '@/ui/widgets/FeaturesLabel';
import { Highlight } from './Highlight';
import { LinkButton, LinkLabel } from './NearbySpotAndTransportationSection.styles';

type NearbyProps = {
  nearbySpotAndTransportation?: readonly NearbySpot[];
  navToBnbMapPage: (event: GestureResponderEvent) => void;
};

/** The nearest sights and stations. */
export function NearbySpotAndTransportationSection({ nearbySpotAndTransportation = [], navToBnbMapPage }: NearbyProps) {
  const { t } = useLocale();
  const formatDistance = ({ distance, unit }: NearbySpot) =>
    `${distance} ${t(unit === 'meter' ? 'view.wording.meter' : 'view.wording.kilometer', { smart_count: distance })}`;

  return (
    <Block>
      <BlockTitle>{t('view.title.nearby_transportation_spot')}</BlockTitle>
      {nearbySpotAndTransportation.length === 0 ? (
        <SectionContent>{t('view.detail.nearby_no_spot')}</SectionContent>
      ) : (
        <>
          <Highlight>
            {nearbySpotAndTransportation.map((place) => (
              <FeaturesLabel
                key={`${place.type}-${place.id}`}
                type="line"
                iconName={SPOT_TYPE[place.type as keyof typeof SPOT_TYPE] === 'train' ? 'ov-icon-train' : 'ov-icon-map'}
                text={place.name}
                desc={formatDistance(place)}
              />
            ))}
          </Highlight>
          <LinkButton testID="nearby-map-link" accessibilityRole="button" onPress={navToBnbMapPage}>
            <LinkLabel>{t('view.button.show_more_spot')}</LinkLabel>
          </LinkButton>
        </>
      )}
    </Block>
  );
}
