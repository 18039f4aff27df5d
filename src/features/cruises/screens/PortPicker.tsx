import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { ALL_PORT, ALL_ROUTE } from '@/data/rules/groupAndCruise';
import { useCruiseRegions } from '@/features/search/blocks/useCruiseRegions';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { PlacePicker } from '../PlacePicker';
import { isWholeSearch } from '../pickerParams';
import { findPlaceName, getPortGroups, getRouteGroups, type Place } from '../placeSearch';

/** Where a cruise departs: the first step of a cruise search. */
export function PortPicker() {
  const { criteria = {}, onChange, isUseCruiseId } = useRouteParams(ROUTE_NAME_MAP.PORT_PICKER);
  const { t } = useLocale();
  const screen = useScreen();
  const [routeId, setRouteId] = useState(criteria.routeId);
  const cruiseId = isUseCruiseId ? criteria.cruiseIds : undefined;
  const { data: regions } = useCruiseRegions({ portId: criteria.portId, routeId, cruiseId });
  const cruiseRoute = regions && findPlaceName(getRouteGroups(regions), criteria.routeId);

  const [select] = useDeed(({ id: portId, name: portName }: Place) => {
    onChange?.({ portId, portName });
    if (isWholeSearch(criteria)) {
      onChange?.({ portId, portName, routeId });
      screen.close();
      return;
    }
    navigate(ROUTE_NAME_MAP.CRUISE_SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.ROUTE_PICKER,
      params: { criteria: { ...criteria, portId, routeId } },
    });
  });

  function liftLimit() {
    setRouteId(ALL_ROUTE);
    onChange?.({ routeId: ALL_ROUTE });
    ZuRivivere.logEvent(TRACKING_EVENT.SEARCH_CRUISE_CLEAR_ROUTE);
  }

  return (
    <PlacePicker
      groups={regions ? getPortGroups(regions) : undefined}
      all={{ id: ALL_PORT, name: t('choose_port_all') }}
      limit={
        cruiseRoute && routeId !== ALL_ROUTE
          ? {
              hint: t('choose_port_route_reminder', { cruiseRoute }),
              text: t('choose_port_route_clear'),
              link: t('choose_port_route_clear_btn'),
              onLift: liftLimit,
            }
          : undefined
      }
      empty={{ title: t('choose_port_empty'), text: t('choose_port_empty_des') }}
      onSelect={select}
    />
  );
}
