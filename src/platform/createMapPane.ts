import type { LatLng, MapCamera, MapInsets, MapPoint, MapRegion } from './MapSurface';
import { GROUND_WIDTH } from './mapGround';
import { type FlatView, getFittingView, getWorldWidth, project, unproject } from './mercator';

const DRAG_STARTS_AT = 8;
const WHEEL_REST_MS = 150;
const FLIGHT_MS = 400;
const ZOOM_PER_WHEEL_POINT = 0.005;

interface MapPaneInputs {
  element: HTMLElement;
  /** Holds the markers. Its variable --world is the width of the world, by which they find their places. */
  world: HTMLElement;
  /** The point of the flat world at which `world` has its corner. */
  origin: MapPoint;
  zoomLimits: [number, number];
  isStill: boolean;
  onMove: () => void;
  onMoveEnd: (region: MapRegion) => void;
  onLoaded: () => void;
}

export type MapPane = ReturnType<typeof createMapPane>;

/** Lets mouse, wheel and fingers move a flat world behind a pane. A move writes a few styles and draws no marker anew. */
export function createMapPane({ element, world, origin, zoomLimits, isStill, ...events }: MapPaneInputs) {
  const { onMove, onMoveEnd, onLoaded } = events;
  let view: FlatView = { ...origin, zoom: zoomLimits[0] };
  let shownZoom: number | undefined;
  let flight = 0;
  let wheelRest: ReturnType<typeof setTimeout> | undefined;

  const getSize = () => ({ width: element.clientWidth, height: element.clientHeight });

  function draw() {
    const width = getWorldWidth(view.zoom);
    const size = getSize();
    const x = size.width / 2 - (view.x - origin.x) * width;
    const y = size.height / 2 - (view.y - origin.y) * width;
    world.style.transform = `translate(${x}px, ${y}px)`;
    // The ground begins anew at each whole zoom, so that its blocks keep about one size.
    const tile = GROUND_WIDTH * 2 ** (view.zoom % 1);
    element.style.backgroundSize = `${tile}px`;
    element.style.backgroundPosition = `${(x - origin.x * width) % tile}px ${(y - origin.y * width) % tile}px`;
    if (shownZoom !== view.zoom) world.style.setProperty('--world', String(width));
    shownZoom = view.zoom;
  }

  function show(next: FlatView) {
    const zoom = Math.min(Math.max(next.zoom, zoomLimits[0]), zoomLimits[1]);
    view = { x: next.x - Math.floor(next.x), y: Math.min(Math.max(next.y, 0), 1), zoom };
    draw();
  }

  function getRegion(): MapRegion {
    const { width, height } = getSize();
    const worldWidth = getWorldWidth(view.zoom);
    const north = unproject({ x: 0, y: view.y - height / 2 / worldWidth }).latitude;
    const south = unproject({ x: 0, y: view.y + height / 2 / worldWidth }).latitude;
    return { ...unproject(view), latitudeDelta: north - south, longitudeDelta: (width / worldWidth) * 360 };
  }

  /** Where a point of the screen lies, from the middle of the pane. */
  function fromMiddle({ clientX, clientY }: { clientX: number; clientY: number }): MapPoint {
    const box = element.getBoundingClientRect();
    return { x: clientX - box.left - box.width / 2, y: clientY - box.top - box.height / 2 };
  }

  /** Takes what lies under `from` to `to` and zooms around it. */
  function pull(from: MapPoint, to: MapPoint, zoomBy: number) {
    const zoom = Math.min(Math.max(view.zoom + zoomBy, zoomLimits[0]), zoomLimits[1]);
    const before = getWorldWidth(view.zoom);
    const after = getWorldWidth(zoom);
    show({ x: view.x + from.x / before - to.x / after, y: view.y + from.y / before - to.y / after, zoom });
    onMove();
  }

  const fingers = new Map<number, MapPoint>();
  let isDragged = false;

  /** The middle of all fingers, and how far they are apart. */
  function getGrip() {
    const [first, second] = [...fingers.values()];
    if (!second) return { middle: first!, spread: 0 };
    const middle = { x: (first!.x + second.x) / 2, y: (first!.y + second.y) / 2 };
    return { middle, spread: Math.hypot(first!.x - second.x, first!.y - second.y) };
  }

  function handleDown(event: PointerEvent) {
    if (fingers.size === 0) isDragged = false;
    if (fingers.size < 2) fingers.set(event.pointerId, fromMiddle(event));
  }

  function handleMove(event: PointerEvent) {
    const former = fingers.get(event.pointerId);
    if (!former) return;
    // The browser's own menu takes the release of the button that opened it.
    if (event.buttons !== 1) {
      handleUp(event);
      return;
    }
    const point = fromMiddle(event);
    if (!isDragged) {
      if (fingers.size === 1 && Math.hypot(point.x - former.x, point.y - former.y) < DRAG_STARTS_AT) return;
      isDragged = true;
      // A mere press must not leave the map halfway, where nobody hears that it rests.
      cancelAnimationFrame(flight);
    }
    // From here on the pane gets the pointer's events, also outside of it.
    element.setPointerCapture(event.pointerId);
    const before = getGrip();
    fingers.set(event.pointerId, point);
    const after = getGrip();
    pull(before.middle, after.middle, before.spread && after.spread ? Math.log2(after.spread / before.spread) : 0);
  }

  function handleUp(event: PointerEvent) {
    if (fingers.delete(event.pointerId) && fingers.size === 0 && isDragged) onMoveEnd(getRegion());
  }

  function handleWheel(event: WheelEvent) {
    event.preventDefault();
    cancelAnimationFrame(flight);
    const point = fromMiddle(event);
    pull(point, point, -event.deltaY * ZOOM_PER_WHEEL_POINT);
    clearTimeout(wheelRest);
    wheelRest = setTimeout(() => onMoveEnd(getRegion()), WHEEL_REST_MS);
  }

  /** The browser presses whatever a drag has ended on. */
  function dropClickOfDrag(event: MouseEvent) {
    if (isDragged) event.stopPropagation();
  }

  const listening = new AbortController();
  const { signal } = listening;
  if (!isStill) {
    element.addEventListener('pointerdown', handleDown, { signal });
    element.addEventListener('pointermove', handleMove, { signal });
    element.addEventListener('pointerup', handleUp, { signal });
    element.addEventListener('pointercancel', handleUp, { signal });
    element.addEventListener('wheel', handleWheel, { signal, passive: false });
    element.addEventListener('click', dropClickOfDrag, { signal, capture: true });
  }

  let openingRegion: MapRegion | undefined;
  let isLoaded = false;
  let lastSize = '';

  function showRegion(region: MapRegion) {
    openingRegion = region;
    const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
    const north = { latitude: latitude + latitudeDelta / 2, longitude: longitude - longitudeDelta / 2 };
    const south = { latitude: latitude - latitudeDelta / 2, longitude: longitude + longitudeDelta / 2 };
    const { zoom } = getFittingView([north, south], getSize(), zoomLimits);
    show({ ...project(region), zoom });
  }

  // Like the maps of phones, a pane comes to rest at its first region before it says that it has loaded.
  const resize = new ResizeObserver(() => {
    const { width, height } = getSize();
    const size = `${width}x${height}`;
    // While another screen covers it, the pane has no size at all.
    if (width === 0) return;
    // A search that was changed up there has moved it meanwhile.
    draw();
    if (size === lastSize) return;
    lastSize = size;
    if (!isLoaded && openingRegion) showRegion(openingRegion);
    onMoveEnd(getRegion());
    if (!isLoaded) onLoaded();
    isLoaded = true;
  });
  resize.observe(element);

  const toView = ({ center, zoom = view.zoom }: Partial<MapCamera>): FlatView => ({
    ...(center ? project(center) : view),
    zoom,
  });

  function jump(next: FlatView) {
    cancelAnimationFrame(flight);
    const former = view;
    show(next);
    if (former.x !== view.x || former.y !== view.y || former.zoom !== view.zoom) onMoveEnd(getRegion());
  }

  function fly(next: FlatView) {
    cancelAnimationFrame(flight);
    if (matchMedia('(prefers-reduced-motion: reduce)').matches) {
      jump(next);
      return;
    }
    const from = view;
    const start = performance.now();
    const step = (now: number) => {
      const part = Math.min(1, Math.max(0, now - start) / FLIGHT_MS);
      const eased = part * (2 - part);
      const between = (a: number, b: number) => a + (b - a) * eased;
      show({ x: between(from.x, next.x), y: between(from.y, next.y), zoom: between(from.zoom, next.zoom) });
      onMove();
      if (part < 1) flight = requestAnimationFrame(step);
      else onMoveEnd(getRegion());
    };
    flight = requestAnimationFrame(step);
  }

  return {
    showRegion,
    getCamera: (): MapCamera => ({ center: unproject(view), zoom: view.zoom, heading: 0, pitch: 0 }),
    setCamera: (camera: Partial<MapCamera>) => jump(toView(camera)),
    animateCamera: (camera: Partial<MapCamera>) => fly(toView(camera)),
    getPoint(place: LatLng): MapPoint {
      const { width, height } = getSize();
      const worldWidth = getWorldWidth(view.zoom);
      const { x, y } = project(place);
      return { x: width / 2 + (x - view.x) * worldWidth, y: height / 2 + (y - view.y) * worldWidth };
    },
    fit: (places: LatLng[], insets: MapInsets) => fly(getFittingView(places, getSize(), zoomLimits, insets)),
    remove() {
      listening.abort();
      resize.disconnect();
      cancelAnimationFrame(flight);
      clearTimeout(wheelRest);
    },
  };
}
