import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import {
  ALL_PORT,
  ALL_ROUTE,
  DEFAULT_CRUISE_END_DATE_OFFSET,
  DEFAULT_CRUISE_START_DATE,
} from '@/data/rules/groupAndCruise';
import { useCruiseRegions } from '@/features/search/blocks/useCruiseRegions';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { PlacePicker } from '../PlacePicker';
import { isWholeSearch } from '../pickerParams';
import { findPlaceName, getPortGroups, getRouteGroups, type Place } from '../placeSearch';

/** Where a cruise goes: the second step of a cruise search. */
export function RoutePicker() {
  const { criteria = {}, onChange, isUseCruiseId } = useRouteParams(ROUTE_NAME_MAP.ROUTE_PICKER);
  const { t } = useLocale();
  const screen = useScreen();
  const [portId, setPortId] = useState(criteria.portId);
  const cruiseId = isUseCruiseId ? criteria.cruiseIds : undefined;
  const { data: regions } = useCruiseRegions({ routeId: criteria.routeId, portId, cruiseId });
  const cruisePort = regions && findPlaceName(getPortGroups(regions), criteria.portId);

  const [select] = useDeed(({ id: routeId, name: routeName }: Place) => {
    onChange?.({ routeId, routeName });
    if (isWholeSearch(criteria)) {
      onChange?.({ portId, routeId, routeName });
      screen.close();
      return;
    }
    const startDate = inDays(DEFAULT_CRUISE_START_DATE);
    const endDate = inDays(DEFAULT_CRUISE_END_DATE_OFFSET);
    navigate(ROUTE_NAME_MAP.CRUISE_SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.DATE_PICKER,
      params: { criteria: { ...criteria, portId, routeId, startDate, endDate } },
    });
  });

  function liftLimit() {
    setPortId(ALL_PORT);
    onChange?.({ portId: ALL_PORT });
    ZuRivivere.logEvent(TRACKING_EVENT.SEARCH_CRUISE_CLEAR_PORT);
  }

  return (
    <PlacePicker
      groups={regions ? getRouteGroups(regions) : undefined}
      all={{ id: ALL_ROUTE, name: t('choose_route_all') }}
      limit={
        cruisePort && portId !== ALL_PORT
          ? {
              hint: t('choose_route_port_reminder', { cruisePort }),
              text: t('choose_route_port_clear'),
              link: t('choose_route_port_clear_btn'),
              onLift: liftLimit,
            }
          : undefined
      }
      empty={{ title: t('choose_route_empty'), text: t('choose_route_empty_des') }}
      onSelect={select}
    />
  );
}
