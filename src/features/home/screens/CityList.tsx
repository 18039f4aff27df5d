import { Image } from 'expo-image';
import { useEffect } from 'react';

import { useLocale } from '@/core/locale';
import { useAppDispatch } from '@/data/store';
import { clearTempCriteria, setTempCriteriaAutoCompleteItem } from '@/data/store/search';
import { CITY_DATA, type CityEntry } from '@/features/search/blocks/cityData';
import { openStays } from '@/features/search/blocks/openResults';
import { ROUTE_NAME_MAP, useRouteParams, useSetRouteParams } from '@/navigation';
import { getAreaName, getCityName } from '../cityNames';
import { getCityImage } from '../cityPictures';
import { commitDestination } from '../commitDestination';
import { cityToDestination } from '../toDestination';
import {
  AreaLabel,
  ButtonText,
  ButtonWrap,
  Container,
  CountryItem,
  CountryItemText,
  CountryItemWrap,
  Grid,
  ListWrap,
  StyledScrollView,
} from './CityList.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Dest: {
      /** A group of the catalogue. */
      country?: string;
      title?: string;
    };
  }
}

const MOST_WITHOUT_AREAS = 4;

/** The destinations of a group of countries: some in pictures, then all of them by area. */
export function CityList() {
  const { country = 'TW' } = useRouteParams(ROUTE_NAME_MAP.DEST);
  const setRouteParams = useSetRouteParams();
  const { t, locale } = useLocale();
  const dispatch = useAppDispatch();
  const group = CITY_DATA[country];
  const { area: areas = [], cities = [], promote = [] } = group ?? {};
  const title = group?.name[locale] ?? '';

  // biome-ignore lint/correctness/useExhaustiveDependencies: the function is new at each drawing.
  useEffect(() => setRouteParams({ title }), [title]);

  useEffect(
    () => () => {
      dispatch(clearTempCriteria());
    },
    [dispatch],
  );

  const nameOf = ({ id, areaId, name }: CityEntry) => getCityName({ id: areaId ?? id, name: name[locale], country }, t);

  function choose(entry: CityEntry) {
    if (!group) return;
    dispatch(setTempCriteriaAutoCompleteItem(cityToDestination(entry, group)));
    dispatch(commitDestination(nameOf(entry), false));
    openStays();
  }

  return (
    <Container>
      <StyledScrollView>
        <AreaLabel>{t('city.list.recommend')}</AreaLabel>
        <Grid>
          {promote.map((id) => {
            const entry = cities.find((city) => city.id === id)!;
            return (
              <CountryItemWrap key={id} testID={`city-tile-${id}`} role="button" onPress={() => choose(entry)}>
                <CountryItem>
                  <Image source={getCityImage(id)} style={{ width: '100%', height: '100%' }} contentFit="cover" />
                </CountryItem>
                <CountryItemText>{nameOf(entry)}</CountryItemText>
              </CountryItemWrap>
            );
          })}
        </Grid>
        {cities.length > MOST_WITHOUT_AREAS &&
          areas.map(({ id, name }) => (
            <ListWrap key={id}>
              <AreaLabel style={{ width: '100%' }}>
                {areas.length === 1 ? t('city.list.all') : getAreaName({ id, name: name?.[locale] ?? '', country }, t)}
              </AreaLabel>
              {cities
                .filter((entry) => entry.area === id && !entry.isHiddenInCityList)
                .map((entry) => (
                  <ButtonWrap
                    key={entry.areaId ?? entry.id}
                    testID={`city-${entry.areaId ?? entry.id}`}
                    accessibilityRole="button"
                    onPress={() => choose(entry)}
                  >
                    <ButtonText>{nameOf(entry)}</ButtonText>
                  </ButtonWrap>
                ))}
            </ListWrap>
          ))}
      </StyledScrollView>
    </Container>
  );
}
