// One phone with the app newly installed. The app's modules are loaded anew for each, so all is `require`d here.
import { format } from 'node:util';
import type { TestInstance } from 'test-renderer';

declare const outside: {
  fetch: typeof fetch;
  startBackend(now: number): Promise<{ origin: string; stop(): Promise<void> }>;
};

const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };
const BOX = { x: 0, y: 0, top: 0, left: 0, width: 390, height: 600, right: 390, bottom: 600 };
const FRAME_MS = 16;
// Prices and trains depend on the day, so it is always the same: a Friday's noon in Taipei.
const START = Date.parse('2031-05-02T04:00:00Z');
const RealDate = Date;

/** The dialogs that an iPhone has refused, since another one was open. It never comes back to them by itself. */
export const refusedModals = new WeakSet<TestInstance>();

export type Device = Awaited<ReturnType<typeof switchOn>>;

export async function switchOn() {
  jest.resetModules();
  // The toolkit installs its own `fetch` when it loads, which reaches nothing here.
  require('expo');
  const backend = await outside.startBackend(setClock());
  Object.assign(require('@/platform/manifest').manifestExtra.envConfig, { PHONE_ORIGIN: backend.origin });
  const stopTimers = keepTimers();
  const network = connect(backend.origin);
  const system = playSystem();
  const faults = collectFaults();

  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const root = (require('test-renderer') as typeof import('test-renderer')).createRoot({
    textComponentTypes: ['Text', 'RCTText'],
  });
  const scheduler = require('scheduler');
  const laidOut = new WeakSet<TestInstance>();
  const presentModals = playModals();

  return {
    ...system,
    origin: backend.origin,
    screen: root.container,
    faults,
    isAsking: network.isAsking,
    setOnline: network.setOnline,

    /** Waits until React has finished what it has in hand, however long that takes on a busy machine. */
    finishDrawing: () =>
      new Promise<void>((resolve) =>
        scheduler.unstable_scheduleCallback(scheduler.unstable_LowPriority, () => resolve()),
      ),

    launch(link: string | null) {
      require('react-native').Linking.getInitialURL.mockResolvedValue(link);
      loadScreensOnce();
      root.render(require('react').createElement(require('@/app/App').App));
    },

    /** Tells each new view its size, which is the same for all. Answers whether there was one. */
    layOut(shown: TestInstance[]): boolean {
      presentModals(shown.filter(({ type }) => type === 'Modal'));
      const views = shown.filter(
        (view) => (view.props.onLayout ?? view.props.onContentSizeChange) && !laidOut.has(view),
      );
      for (const view of views) {
        laidOut.add(view);
        const currentTarget = { getBoundingClientRect: () => BOX };
        view.props.onLayout?.({ nativeEvent: { layout: BOX }, currentTarget, persist() {} });
        view.props.onContentSizeChange?.(BOX.width, BOX.height);
      }
      return views.length > 0;
    },

    async switchOff() {
      network.disconnect();
      Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
      await require('react').act(async () => root.unmount());
      await backend.stop();
      stopTimers();
      jest.restoreAllMocks();
    },
  };
}

function playModals() {
  const presented = new WeakSet<TestInstance>();
  const isInside = (outer: TestInstance, { parent }: TestInstance): boolean =>
    parent !== null && (parent === outer || isInside(outer, parent));

  return (modals: TestInstance[]) => {
    for (const modal of modals.filter((one) => !presented.has(one))) {
      const hasPlace = modals.every((other) => !presented.has(other) || isInside(other, modal));
      if (hasPlace || require('react-native').Platform.OS === 'android') {
        presented.add(modal);
        modal.props.onShow?.();
      } else refusedModals.add(modal);
    }
  };
}

let areScreensTranslated = false;

/** On a busy machine, translating a screen for the first time can take longer than the app waits for an answer. */
function loadScreensOnce() {
  if (areScreensTranslated) return;
  areScreensTranslated = true;
  for (const load of Object.values<() => unknown>(require('@/app/navigators/screens').SCREENS)) load();
}

/** Sets the phone's clock to the start, from which it runs on. */
function setClock(): number {
  const ahead = START - RealDate.now();
  const now = () => RealDate.now() + ahead;
  globalThis.Date = new Proxy(RealDate, {
    construct: (_, parts, kind) => Reflect.construct(RealDate, parts.length > 0 ? parts : [now()], kind),
    get: (_, name) => (name === 'now' ? now : Reflect.get(RealDate, name)),
  });
  performance.now = now;
  return START;
}

/** Real timers, of which none outlives its app. */
function keepTimers(): () => void {
  const spies = [jest.spyOn(globalThis, 'setTimeout'), jest.spyOn(globalThis, 'setInterval')];
  // The preset's own frames follow each other without a pause.
  globalThis.requestAnimationFrame = (draw) => setTimeout(() => draw(Date.now()), FRAME_MS) as never;
  return () => {
    for (const { value } of spies.flatMap(({ mock }) => mock.results)) clearTimeout(value);
  };
}

function connect(origin: string) {
  let openRequests = 0;
  let isConnected = true;
  const never = new Promise<never>(() => {});
  const reception = playReception();

  globalThis.fetch = async (address, request) => {
    if (!isConnected) return never;
    if (!reception.isOnline()) throw new TypeError('Network request failed');
    if (!String(address).startsWith(origin)) throw new TypeError(`Network request failed: ${address}`);
    openRequests += 1;
    try {
      const reply = await outside.fetch(String(address), request);
      const text = await reply.text();
      // Parsed on this side: a list that Node has made would have what the phone's engine lacks.
      return Object.assign(reply, { text: async () => text, json: async () => JSON.parse(text) });
    } finally {
      openRequests -= 1;
      if (!isConnected) await never;
    }
  };
  return {
    isAsking: () => openRequests > 0,
    setOnline: reception.setOnline,
    disconnect() {
      isConnected = false;
    },
  };
}

/** What the system says of the network, to all who listen. */
function playReception() {
  const NetInfo = require('@react-native-community/netinfo');
  const listeners = new Set<(state: object) => void>();
  let state = { type: 'wifi', isConnected: true };

  function subscribe(listener: (state: object) => void) {
    listeners.add(listener);
    listener(state);
    return () => listeners.delete(listener);
  }
  NetInfo.addEventListener.mockImplementation(subscribe);
  NetInfo.useNetInfo.mockImplementation(() => require('react').useSyncExternalStore(subscribe, () => state));

  return {
    isOnline: () => state.isConnected,
    setOnline(isOnline: boolean) {
      state = { type: isOnline ? 'wifi' : 'none', isConnected: isOnline };
      for (const listener of listeners) listener(state);
    },
  };
}

export interface SystemDialog {
  title: string;
  message: string;
  buttons: { text?: string; onPress?: () => void }[];
}

/** What the system does for the app: sizes, links, alerts and the iPhone's action sheets. */
function playSystem() {
  const {
    ActionSheetIOS,
    Alert,
    AppState,
    Dimensions,
    Image,
    Linking,
    ScrollView,
    Text,
    TextInput,
    View,
  } = require('react-native');
  Dimensions.set({ window: SCREEN, screen: SCREEN });
  AppState.currentState = 'active';
  Image.getSize = (_uri: string, onSize: (width: number, height: number) => void) => onSize(800, 600);
  for (const { prototype } of [View, Text]) prototype.getBoundingClientRect = () => BOX;
  ScrollView.prototype.getScrollableNode.mockReturnValue(1);
  TextInput.prototype.setSelection = () => {};

  const dialogs: SystemDialog[] = [];
  Alert.alert = (title: string, message = '', buttons = [{ text: 'OK' }]) => dialogs.push({ title, message, buttons });
  ActionSheetIOS.showActionSheetWithOptions = (
    { title = '', options }: { title?: string; options: string[] },
    onChoice: (index: number) => void,
  ) =>
    dialogs.push({
      title,
      message: '',
      buttons: options.map((text, index) => ({ text, onPress: () => onChoice(index) })),
    });

  const linkListeners = new Set<(event: { url: string }) => void>();
  Linking.addEventListener = (_type: string, listener: (event: { url: string }) => void) => {
    linkListeners.add(listener);
    return { remove: () => linkListeners.delete(listener) };
  };
  function sendLink(url: string) {
    for (const listener of linkListeners) listener({ url });
  }
  return { dialogs, sendLink };
}

/** A screen that fails to draw is hidden behind the error page, so the reports are what tells of it. */
function collectFaults(): string[] {
  const faults: string[] = [];
  // What follows the first lines is React's own stack.
  const note = (...parts: unknown[]) =>
    void faults.push(
      format(...parts)
        .split('\n', 12)
        .join('\n'),
    );
  jest.spyOn(console, 'error').mockImplementation((...parts) => {
    // The preset has no native half of react-native-screens, and draws plain views in its place.
    if (!String(parts[0]).includes("hasn't been linked")) note(...parts);
  });
  // Warnings fail nothing, and those of the vendors' missing SDKs would bury what does.
  jest.spyOn(console, 'warn').mockImplementation(() => {});

  const { errorReports } = require('@/platform/errorReports');
  const { crashReports } = require('@/platform/crashReports');
  for (const [reports, name] of [
    [errorReports, 'captureException'],
    [crashReports, 'recordError'],
  ]) {
    const report = reports[name];
    reports[name] = (error: unknown, ...rest: unknown[]) => {
      note(error);
      report(error, ...rest);
    };
  }
  return faults;
}
