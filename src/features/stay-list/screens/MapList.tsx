import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import type { TrackingObject } from '@/data/links';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/data/store';
import { getFavoriteBnbs, setVisitedPins } from '@/data/store/bnb';
import { LANDMARK_PREFERENCE, setLandmarkPreference } from '@/data/store/search';
import { useAppLoading } from '@/data/useAppLoading';
import { MAP_STYLE_OPTION } from '@/features/search/blocks/mapStyle';
import { navigate, ROUTE_NAME_MAP, useIsFocused, useRouteParams } from '@/navigation';
import {
  type MapCamera,
  MapMarker,
  type MapRegion,
  MapSurface,
  type MapSurfaceHandle,
  needsPinLayer,
} from '@/platform/MapSurface';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { regionFrom } from '../blocks/regionFrom';
import { MapPanel } from '../map/MapPanel';
import { MapPins, PinLayer } from '../map/MapPins';
import { findDestination } from '../map/mapDestination';
import { type MapPin, type MapStay, type PinCluster, toLatLng } from '../map/mapPins';
import { getMapStayTracking, reportMapPage } from '../map/mapTracking';
import { useMapPins } from '../map/useMapPins';
import { useMapSearch } from '../map/useMapSearch';
import { Container, Notice, NoticeText, NoticeTitle, ReloadPill, ReloadPlace, ReloadText } from './MapList.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MapList: {
      trackingObject?: TrackingObject;
      /** Where the header's way back leads. */
      nextPage?: string;
    };
  }
}

const OPENING_WIDTH_METERS = 1500;
const OPENING_ZOOM = 15;
const LOADING_LIMIT_MS = 10_000;
const NOTICE_MS = 5000;

/** The committed search on a map: its stays as prices around the destination. */
export function MapList() {
  const dispatch = useAppDispatch();
  const { trackingObject } = useRouteParams('MapList');
  const criteria = useAppSelector(({ search }) => search.stayCriteria);
  const { list, isFetching, hasFailed = false } = useAppSelector(({ search }) => search.mapList);
  const listedStays = useAppSelector(({ search }) => search.bnbList.list);
  const styleRules = useStyleRules();

  const map = useRef<MapSurfaceHandle>(null);
  const [camera, setCamera] = useState<MapCamera>();
  const [isMoving, setIsMoving] = useState(false);
  const { autoCompleteItem, countryCode } = criteria;
  const destination = findDestination(autoCompleteItem, countryCode, listedStays ?? []);
  const [openingRegion] = useState(() => regionFrom(destination.lat, destination.lng, OPENING_WIDTH_METERS));
  const { isLoaded, finishLoading } = useMapLoading();
  const { canReload, isReloading, reload, noteCentre } = useMapSearch(destination, camera?.zoom);
  useFavorites(list.map(({ id }) => id).join(','));

  // The map opens at the destination; a later search moves it there.
  const [firstCriteria] = useState(criteria);
  const showDestination = () => map.current?.setCamera({ ...camera, center: toLatLng(destination) });
  const followSearch = useEffectEvent(showDestination);
  useEffect(() => {
    if (criteria !== firstCriteria) followSearch();
  }, [criteria, firstCriteria]);

  // Android's map comes back to where the guest left it, even from a picker that has changed the search.
  const criteriaWhenLeft = useRef(criteria);
  const noteCriteria = useEffectEvent(() => {
    criteriaWhenLeft.current = criteria;
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) noteCriteria();
  }, [isFocused]);

  const { stays, pins, singles, clusters } = useMapPins(camera?.zoom);

  const [selectedId, setSelectedId] = useState<MapPin['id']>();
  const [activePinId, setActivePinId] = useState<MapPin['id']>();
  const [isCardShown, setIsCardShown] = useState(false);
  const [isPanelOpen, setIsPanelOpen] = useState(false);
  const [panelHeight, setPanelHeight] = useState(0);
  // A stay may join others in a pin, and still be the one that the guest has chosen.
  const selected = stays.find(({ id }) => id === selectedId) ?? pins.find(({ id }) => id === selectedId);
  if (isCardShown && !selected) setIsCardShown(false);

  const stayCount = list.length;
  useEffect(() => {
    if (isLoaded && !isFetching && stayCount > 0) reportMapPage(criteria, stayCount);
  }, [isLoaded, isFetching, stayCount, criteria]);

  function handleReady() {
    if (criteria !== criteriaWhenLeft.current) showDestination();
  }

  function handleLoaded() {
    if (isLoaded) return;
    if (needsPinLayer) map.current?.animateCamera({ center: toLatLng(destination), zoom: OPENING_ZOOM });
    finishLoading();
  }

  async function handleMoveEnd(region: MapRegion) {
    const moved = await map.current?.getCamera();
    setCamera(moved);
    setIsMoving(false);
    if (isLoaded) noteCentre(region);
    else handleLoaded();
  }

  function handlePinPress({ id }: MapPin) {
    setSelectedId(id);
    setActivePinId(id);
    setIsCardShown(true);
    setIsPanelOpen(true);
    dispatch(visitPin(id));
  }

  function handleMapPress() {
    setIsCardShown(false);
    setActivePinId(undefined);
  }

  function handleClusterPress({ places }: PinCluster) {
    const bottom = 24 + (isCardShown ? panelHeight : 0);
    map.current?.fitToCoordinates(places, { top: 80, right: 32, bottom, left: 32 });
  }

  function openStay({ id, name }: MapStay) {
    navigate(ROUTE_NAME_MAP.BNB, { criteria, bnbId: id, bnbName: name });
  }

  return (
    <Container testID="map-list">
      <MapSurface
        ref={map}
        testID="map-surface"
        region={openingRegion}
        styleRules={styleRules}
        minZoom={10}
        maxZoom={20}
        onReady={handleReady}
        onLoaded={handleLoaded}
        onMove={() => setIsMoving(true)}
        onMoveEnd={handleMoveEnd}
        onPress={handleMapPress}
      >
        <MapPins
          pins={singles}
          clusters={clusters}
          activePinId={activePinId}
          onPinPress={handlePinPress}
          onClusterPress={handleClusterPress}
        />
        {!!autoCompleteItem?.lat && !!autoCompleteItem.lng && (
          <MapMarker
            testID="map-destination"
            coordinate={toLatLng(destination)}
            anchor={{ x: 0.5, y: 0.5 }}
            zIndex={1}
            image={getDestinationIcon(autoCompleteItem.type)}
          />
        )}
      </MapSurface>
      {!!needsPinLayer && (
        <PinLayer
          pins={pins}
          activePinId={activePinId}
          onPinPress={handlePinPress}
          map={map}
          view={isLoaded ? (camera ?? openingRegion) : null}
          isMoving={isMoving}
        />
      )}
      {!!(canReload || hasFailed) && (
        <ReloadButton
          isReloading={isReloading}
          onPress={() => {
            setIsCardShown(false);
            reload();
          }}
        />
      )}
      <MapPanel
        selected={selected}
        isShown={isCardShown}
        isOpen={isPanelOpen}
        onToggle={() => setIsPanelOpen(!isPanelOpen)}
        onHeightChange={setPanelHeight}
        onStayPress={openStay}
        getFavoriteTrackingData={(stay) => getMapStayTracking(stay, trackingObject)}
      />
      {isLoaded && !isFetching && stayCount === 0 && <NoStaysNotice hasFailed={hasFailed} />}
    </Container>
  );
}

const visitPin =
  (id: MapPin['id']): AppThunk =>
  (dispatch, getState) =>
    dispatch(setVisitedPins([...new Set([...getState().bnb.map.visitedPins, id])]));

function getDestinationIcon(type: string): number {
  return type === 'subway'
    ? require('../../../../assets/images/attraction_icon_subway_mobile.png')
    : require('../../../../assets/images/attraction_icon_spot_mobile.png');
}

/** The button that led here has raised an overlay. A map that never loads must not keep the guest behind it. */
function useMapLoading() {
  const appLoading = useAppLoading();
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    if (isLoaded) return appLoading.lower();
    const timer = setTimeout(appLoading.lower, LOADING_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isLoaded, appLoading]);
  return { isLoaded, finishLoading: () => setIsLoaded(true) };
}

/** Every map begins with all kinds of landmarks; the guest may hide some. */
function useStyleRules() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setLandmarkPreference(LANDMARK_PREFERENCE));
  }, [dispatch]);
  const landmarks = useAppSelector(({ search }) => search.landmarkPreference);
  return [
    ...Object.values(landmarks).map(({ code, checked }) => ({
      featureType: code,
      stylers: [{ visibility: checked ? 'on' : 'off' }],
    })),
    ...MAP_STYLE_OPTION,
  ];
}

function useFavorites(bnbIds: string) {
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ user }) => user.token);
  useEffect(() => {
    if (bnbIds) dispatch(getFavoriteBnbs({ bnbIds, token }));
  }, [bnbIds, token, dispatch]);
}

function ReloadButton({ isReloading, onPress }: { isReloading: boolean; onPress: () => void }) {
  const { t } = useLocale();
  return (
    <ReloadPlace>
      <Pressable testID="map-reload" role="button" disabled={isReloading} onPress={onPress}>
        {({ pressed }) => (
          <ReloadPill $isDark={pressed || isReloading}>
            {isReloading ? (
              <DotLoading type="neutral01" />
            ) : (
              <ReloadText>{t('list.map.map_view_button.reload_map')}</ReloadText>
            )}
          </ReloadPill>
        )}
      </Pressable>
    </ReloadPlace>
  );
}

function NoStaysNotice({ hasFailed }: { hasFailed: boolean }) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), NOTICE_MS);
    return () => clearTimeout(timer);
  }, []);
  if (isOver) return null;
  return (
    <Notice testID="map-no-stays" pointerEvents="none" $bottomInset={bottom}>
      <NoticeTitle>{t(hasFailed ? 'error_msg.title.unknown_error' : 'error_msg.title.no_related_minsu')}</NoticeTitle>
      <NoticeText>
        {t(hasFailed ? 'error_msg.desc.return_to_the_correct_page' : 'error_msg.desc.sorry_no_related_minsu')}
      </NoticeText>
    </Notice>
  );
}
