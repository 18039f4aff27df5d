import type { TestInstance } from 'test-renderer';

import { type Steering, steer } from '../steering.ts';
import { type Device, switchOn } from './device.ts';

/** A test id, a pattern of test ids, or a view: its words (`{ text }`) or the name of a native one (`{ type }`). */
export type Target = string | RegExp | { text: string | RegExp } | { type: string };

export type Phone = ReturnType<typeof drive> & { backend: Steering };

export const os: 'ios' | 'android' = require('react-native').Platform.OS;

const POLL_MS = 50;
// Patience is counted in looks, not by the clock, so that a busy machine gets more of it.
const MAX_LOOKS = 300;
const ERROR_TEXTS = /An unknown error has occurred|Sorry, an error has occurred/;

/**
 * A guest's way through the whole app, on an iPhone and on an Android phone, in English, with a back end of its own.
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

  /** The views that show now: covered screens stay in the tree. */
  const all = (target: Target, within = device.screen): TestInstance[] =>
    within.queryAll((view) => matches(view, target) && !lineage(view).some(isCovered));

  function describeScreen(): string {
    const ids = new Set(all(/./).map(({ props }) => props.testID));
    const texts = [...device.dialogs.map(({ text }) => `[${text}]`), ...all({ text: /\w/ }).map(textOf)];
    return `Route: ${route()}\nTest ids: ${[...ids].join(' ')}\nTexts: ${texts.join(' | ').slice(0, 2000)}`;
  }

  function failOnError() {
    if (device.faults.length > 0) throw new Error(`On ${route()} the app reported:\n${device.faults.join('\n\n')}`);
    if (all({ text: ERROR_TEXTS }).length > 0 || device.dialogs.some(({ text }) => ERROR_TEXTS.test(text))) {
      throw new Error(`An error shows.\n${describeScreen()}`);
    }
  }

  /** Lets the app run until `look` finds something. */
  async function until<Found>(what: string, look: () => Found | undefined | false): Promise<Found> {
    for (let looks = 0; looks < MAX_LOOKS; looks++) {
      await new Promise((resolve) => setTimeout(resolve, POLL_MS));
      const isMoving = device.layOut();
      failOnError();
      const found = !isMoving && look();
      if (found) return found;
    }
    throw new Error(`Waited in vain for ${what}.\n${describeScreen()}`);
  }

  const shown = (target: Target, within?: Target): Promise<TestInstance> =>
    until(nameOf(target), () => find(target, within)[0]);

  const find = (target: Target, within?: Target) =>
    within === undefined ? all(target) : all(within).flatMap((parent) => all(target, parent));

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
    const { props } = await until(`${nameOf(target)} to take a press`, () => {
      if (all('app-loading').length > 0) return undefined;
      const [view] = find(target, within);
      const button = view && lineage(view).find(({ props }) => props.onClick ?? props.onPress);
      return button?.props.onStartShouldSetResponder?.() !== false && button;
    });
    (props.onClick ?? props.onPress)({ nativeEvent: {}, stopPropagation() {}, preventDefault() {}, persist() {} });
  }

  return {
    /** Starts the app; `link` is the link that launched it. */
    async start(link?: string) {
      device.launch(link ?? null);
      await until('the app to start', route);
    },
    /** A link that reaches the running app. */
    openLink: device.sendLink,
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
      await press({ text: 'Confirm' }, { type: 'Modal' });
      await until('the wheel to close', () => all({ type: 'RNCPicker' }).length === 0);
    },

    /** Presses the button of this id in the web page that shows. */
    async pressInPage(id: string) {
      await (await shown({ type: 'WebView' })).props.pressButton(id);
    },

    /** One step back, as by a swipe or the back key. */
    back: (): void => require('@/navigation').navigationRef.goBack(),

    /** Gives this build the payment gateway, as the browser simulates it. */
    linkGateway() {
      require('react-native').NativeModules.OrvaneTappay = require('@/platform/tappay.web').getTappayModule();
    },
  };
}

export const textOf = (view: TestInstance): string =>
  view.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

const lineage = (view: TestInstance): TestInstance[] => (view.parent ? [view, ...lineage(view.parent)] : [view]);

// How the navigators mark a screen that is not in front.
const isCovered = ({ props }: TestInstance) => props['aria-hidden'] === true;

function matches(view: TestInstance, target: Target): boolean {
  const fits = (text: string | undefined, wanted: string | RegExp) =>
    text !== undefined && (typeof wanted === 'string' ? text === wanted : wanted.test(text));
  if (typeof target === 'string' || target instanceof RegExp) return fits(view.props.testID, target);
  if ('type' in target) return view.type === target.type;
  return view.type === 'Text' && fits(textOf(view), target.text);
}

const nameOf = (target: Target): string => require('node:util').inspect(target);
