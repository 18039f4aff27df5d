import { useState } from 'react';

import { useLocale } from '@/core/locale';
import type { BnbRegionPoi } from '@/data/http';
import type { DestinationItem } from '@/data/store/search';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Tabs } from '@/ui/widgets/Tabs';
import { poiToDestination } from '../toDestination';
import {
  City,
  CityList,
  CityName,
  CityNameText,
  PoiButton,
  PoiList,
  PoiText,
  pictureStyle,
  Section,
  SectionList,
  SectionTitle,
  Shade,
  TabContainer,
  Wrapper,
} from './BnbRegions.styles';
import { POPULAR_CITIES } from './popularCities';
import { SeeMoreFooter } from './SeeMoreFooter';
import { useBnbRegions } from './useBnbRegions';
import { useSeeMore } from './useSeeMore';

const FIRST_REGION = 1;

type BnbRegionsProps = {
  /** Told the name of the chosen place. */
  setQuery: (text: string) => void;
  onPress: (item: DestinationItem) => void;
};

/** Places to choose from without typing: popular cities in pictures, then all of a region, part by part. */
export function BnbRegions({ setQuery, onPress }: BnbRegionsProps) {
  const { t, locale } = useLocale();
  const { data } = useBnbRegions(locale);
  const [regionId, setRegionId] = useState(FIRST_REGION);
  const { hasMore, forgetEnd, listeners } = useSeeMore();

  const regions = data?.regions ?? [];
  const subRegions = regions.find(({ id }) => id === regionId)?.subRegions ?? [];
  const popularCities = POPULAR_CITIES[regionId];

  function choose(poi: BnbRegionPoi) {
    setQuery(poi.name);
    onPress(poiToDestination(poi, locale));
  }

  function choosePopularCity(name: string) {
    const poi = subRegions.flatMap(({ pois }) => pois).find((candidate) => candidate.name === name);
    if (poi) choose(poi);
  }

  return (
    <Wrapper>
      <TabContainer>
        {regions.length > 0 && (
          <Tabs
            options={regions.map(({ id, name }) => ({ value: id, label: name }))}
            value={regionId}
            keyboardShouldPersistTaps="handled"
            onPress={(id) => {
              setRegionId(id);
              forgetEnd();
            }}
          />
        )}
      </TabContainer>
      {/* Another region begins at its top. */}
      <SectionList key={regionId} {...listeners}>
        {!!popularCities && (
          <Section>
            <SectionTitle>{t('index_search_accommodation.popular_city')}</SectionTitle>
            <CityList>
              {popularCities.map(({ name, image }) => (
                <City key={name} testID={name} role="button" onPress={() => choosePopularCity(t(name))}>
                  <PlaceHolderFastImage
                    source={{ uri: image }}
                    defaultSource={DEFAULT_IMAGE.DEFAULT}
                    style={pictureStyle}
                  />
                  <Shade />
                  <CityName>
                    <CityNameText>{t(name)}</CityNameText>
                  </CityName>
                </City>
              ))}
            </CityList>
          </Section>
        )}
        {subRegions.map((subRegion) => (
          <Section key={subRegion.id}>
            <SectionTitle>{subRegion.name}</SectionTitle>
            <PoiList>
              {subRegion.pois.map((poi) => (
                <PoiButton key={poi.id} testID={`poi-${poi.id}`} role="button" onPress={() => choose(poi)}>
                  <PoiText>{poi.name}</PoiText>
                </PoiButton>
              ))}
            </PoiList>
          </Section>
        ))}
      </SectionList>
      {!!hasMore && <SeeMoreFooter />}
    </Wrapper>
  );
}
