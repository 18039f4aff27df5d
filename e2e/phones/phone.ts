import { inspect } from 'node:util';
import type { TestInstance } from 'test-renderer';

import type { TappayModule } from '@/platform/tappay';
import { type Steering, steer } from '../steering.ts';
import { type Device, refusedModals, switchOn } from './device.ts';

/** A test id, a pattern of test ids, or a view: its words (`{ text }`) or the name of a native one (`{ type }`). */
export type Target = string | RegExp | { text: string | RegExp } | { type: string };

export type Phone = ReturnType<typeof drive> & { backend: Steering };

export const os: 'ios' | 'android' = require('react-native').Platform.OS;

const POLL_MS = 50;
// Patience is counted in looks, not by the clock, so that a busy machine gets more of it.
const MAX_LOOKS = 300;
// For past years, the date picker's clock may differ from the engine's. It is this far behind in Singapore's 1975.
const PICKER_LAG_MS = 30 * 60_000;
const ERROR_TEXTS = ['error_msg.title.unknown_error', 'error_msg.button.reload', 'alert.wording.unexpected_error'];

/**
 * A guest's way through the whole app, on an iPhone and on an Android phone, with a back end of its own.
 * An error report, an error in the console or an error page fails it. To reach a module of this app, `require` it
 * inside the walk: an `import` gives another copy.
 */
export function onPhones(name: string, walk: (phone: Phone) => Promise<void>): void {
  test(name, async () => {
    const device = await switchOn();
    try {
      const phone = { ...drive(device), backend: steer(device.origin) };
      await walk(phone);
      await phone.rest();
    } finally {
      await device.switchOff();
    }
  });
}

function drive(device: Device) {
  const route = (): string | undefined => require('@/navigation').navigationRef.current?.getCurrentRoute()?.name;

  /** The views that show now. */
  function all(target: Target, within?: Target): TestInstance[] {
    const areas = within === undefined ? [device.screen] : all(within);
    return areas.flatMap((area) => inFront(area)).filter((view) => matches(view, target));
  }

  function describeScreen(): string {
    const ids = new Set(all(/./).map(({ props }) => props.testID));
    const texts = [
      ...device.dialogs.map(({ title, message }) => `[${title} ${message}]`),
      ...all({ text: /./ }).map(textOf),
    ];
    return `Route: ${route()}\nTest ids: ${[...ids].join(' ')}\nTexts: ${texts.join(' | ').slice(0, 2000)}`;
  }

  function failOnError(views: TestInstance[]) {
    if (device.faults.length > 0) throw new Error(`On ${route()} the app reported:\n${device.faults.join('\n\n')}`);
    const texts = [
      ...views.filter(({ type }) => type === 'Text').map(textOf),
      ...device.dialogs.flatMap(({ title, message }) => [title, message]),
    ];
    if (ERROR_TEXTS.some((key) => texts.includes(translate(key))))
      throw new Error(`An error shows.\n${describeScreen()}`);
  }

  /** Lets the app run until `look` finds something. */
  async function until<Found>(what: string, look: () => Found | undefined | false): Promise<Found> {
    for (let looks = 0; looks < MAX_LOOKS; looks++) {
      await new Promise((resolve) => setTimeout(resolve, POLL_MS));
      await device.finishDrawing();
      const views = inFront(device.screen);
      failOnError(views);
      const isMoving = device.layOut(views);
      const found = !isMoving && look();
      if (found) return found;
    }
    throw new Error(`Waited in vain for ${what}.\n${describeScreen()}`);
  }

  const shown = (target: Target, within?: Target): Promise<TestInstance> =>
    until(inspect(target), () => all(target, within)[0]);

  /** Waits until no request is open and nothing new is laid out, a few looks in a row. */
  async function rest() {
    let quietLooks = 0;
    await until('the app to come to rest', () => {
      quietLooks = device.isAsking() ? 0 : quietLooks + 1;
      return quietLooks >= 3;
    });
  }

  /** Presses as soon as the view, or the button around it, takes a press. */
  async function press(target: Target, within?: Target) {
    const { props } = await until(`${inspect(target)} to take a press`, () => {
      if (all('app-loading').length > 0) return undefined;
      const [view] = all(target, within);
      const button = view && lineage(view).find(({ props }) => props.onClick ?? props.onPress);
      return button?.props.onStartShouldSetResponder?.() !== false && button;
    });
    (props.onClick ?? props.onPress)({
      nativeEvent: { pageX: 0, pageY: 0 },
      stopPropagation() {},
      preventDefault() {},
      persist() {},
    });
  }

  return {
    /** The phone's language, before the start: English unless it is set. */
    setLanguage(languageTag: string) {
      require('expo-localization').getLocales.mockReturnValue([{ languageTag }]);
    },
    /** Starts the app; `link` is the link that launched it. */
    async start(link?: string) {
      device.launch(link ?? null);
      await until('the app to start', route);
    },
    /** A link that reaches the running app. */
    openLink: device.sendLink,
    /** The phone loses the network, or finds it again. */
    setOnline: device.setOnline,
    /** The system's alerts and action sheets so far. */
    dialogs: device.dialogs,
    all,
    shown,
    until,
    rest,
    press,
    describeScreen,

    /** Waits until this route is in front and has its answers. */
    async reach(name: string) {
      await until(`the route ${name}`, () => route() === name);
      await rest();
    },

    async fill(target: Target, text: string) {
      const box = await shown(target);
      box.props.onFocus?.({ nativeEvent: {} });
      box.props.onChangeText(text);
      await until('the text to be taken', () => true);
      box.props.onEndEditing?.({ nativeEvent: { text } });
      box.props.onBlur?.({ nativeEvent: { text } });
    },

    /** Chooses in a select box: on the wheel of an iPhone, in the picker screen on Android. */
    async choose(box: Target, option: string) {
      await press(box);
      if (os === 'android') {
        await press(new RegExp(`^picker-${option}-\\d+$`));
        await until('the picker to close', () => route() !== 'AndroidPicker');
        return;
      }
      const { props } = await shown({ type: 'RNCPicker' });
      const newIndex = props.items.findIndex(({ value }: { value: unknown }) => String(value) === option);
      props.onChange({ nativeEvent: { newValue: props.items[newIndex].value, newIndex } });
      await press({ text: translate('global.button.confirm') }, { type: 'Modal' });
      await until('the wheel to close', () => all({ type: 'RNCPicker' }).length === 0);
    },

    /** Chooses in an action sheet: the system's on an iPhone, a drawn one on Android. */
    async pressInSheet(text: string) {
      if (os === 'android') return press({ text });
      const choice = await until(text, () => device.dialogs.at(-1)?.buttons.find((button) => button.text === text));
      return choice.onPress?.();
    },

    /** Presses the button of this id in the web page that shows. */
    async pressInPage(id: string) {
      await (await shown({ type: 'WebView' })).props.pressButton(id);
    },

    /** Chooses a day in the device's own date picker, which keeps the time of day that it opens with. */
    async chooseDate(box: Target, year: number, month: number, day: number) {
      await press(box);
      const { open } = require('@react-native-community/datetimepicker').DateTimePickerAndroid;
      const { value, onValueChange } =
        os === 'android'
          ? (await until('the date dialog', () => open.mock.calls.pop()))[0]
          : (await shown({ type: 'DateTimePicker' })).props;
      const opened = new Date(value.getTime() - PICKER_LAG_MS);
      const chosen = new Date(year, month - 1, day, opened.getHours(), opened.getMinutes());
      onValueChange({}, new Date(chosen.getTime() + PICKER_LAG_MS));
      if (os === 'ios') await press('date-picker-confirm');
    },

    /** One step back, as by a swipe or the back key. */
    back: (): void => require('@/navigation').navigationRef.goBack(),

    /** Gives this build the payment gateway, as the browser simulates it, and the iPhone's own wallet. */
    linkGateway() {
      const { createPaymentKey } = require('@/platform/cardCheck');
      const gateway: TappayModule = {
        ...require('@/platform/tappay.web').getTappayModule(),
        isApplePayAvailable: (tell) => tell?.(true),
        getApplePayPrime: (_merchant, _cart, onPrime) =>
          onPrime?.({ prime: createPaymentKey('prime', 'apple_pay', '0000') }),
      };
      require('react-native').NativeModules.OrvaneTappay = gateway;
    },
  };
}

export const textOf = (view: TestInstance): string =>
  view.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

/** A view and all that it lies in, from the inside out. */
export const lineage = (view: TestInstance): TestInstance[] => (view.parent ? [view, ...lineage(view.parent)] : [view]);

/** A view and all inside it, but for refused dialogs and the screens that the navigators have marked as covered. */
function inFront(view: TestInstance | string, found: TestInstance[] = []): TestInstance[] {
  if (typeof view === 'string' || view.props['aria-hidden'] === true || refusedModals.has(view)) return found;
  found.push(view);
  for (const child of view.children) inFront(child, found);
  return found;
}

const translate = (key: string): string => require('@/core/locale').OvLocale.t(key);

function matches(view: TestInstance, target: Target): boolean {
  const fits = (text: string | undefined, wanted: string | RegExp) =>
    text !== undefined && (typeof wanted === 'string' ? text === wanted : wanted.test(text));
  if (typeof target === 'string' || target instanceof RegExp) return fits(view.props.testID, target);
  if ('type' in target) return view.type === target.type;
  return view.type === 'Text' && fits(textOf(view), target.text);
}
