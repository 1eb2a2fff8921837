import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import {
  AppRegistry,
  DeviceEventEmitter,
  type EmitterSubscription,
  Keyboard,
  Linking,
  NativeModules,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { start } from '../backend/start';

type BackEnd = Awaited<ReturnType<typeof start>>;
type Name = string | RegExp;

jest.setTimeout(180_000);
const pressable = /^(button|link|menuitem|combobox|radio|checkbox|switch|tab|search)$/;

const { DeviceEventManager, DialogManagerAndroid } = NativeModules as Record<
  string,
  Record<string, jest.Mock>
>;
const customer = userEvent.setup();

let backEnd: BackEnd | undefined;
let Root: ComponentType;
afterAll(() => backEnd?.stop());

/** Who has opened this version of the app before is neither welcomed nor invited again. */
function rememberEarlierVisit() {
  const { createMMKV } = jest.requireActual<typeof import('react-native-mmkv')>('react-native-mmkv');
  jest.doMock('react-native-mmkv', () => ({
    createMMKV: (settings: { id: string }) => {
      const store = createMMKV(settings);
      if (settings.id === 'storage') {
        store.set('IS_NOT_FIRST_TIME_KEY', 'true');
        store.set('APP_LAST_VERSION', '99.0.0');
      }
      return store;
    },
  }));
}

let network: object | undefined;
/** What the phone says of its network: when it is asked, and by itself when that changes. */
export function setNetwork(isThere: boolean, isInternetReachable = isThere) {
  network = {
    type: isThere ? 'wifi' : 'none',
    isConnected: isThere,
    isInternetReachable,
    details: isThere ? {} : null,
  };
  DeviceEventEmitter.emit('netInfo.networkStatusDidChange', network);
}

/** Android looks for a network when it is first asked for one. Until it has, it says that there is none. */
const unread = { type: 'unknown', isConnected: false, isInternetReachable: false, details: {} };
let hasLooked = false;
NativeModules.RNCNetInfo.getCurrentState = async () => {
  if (hasLooked) return network;
  setTimeout(() => {
    hasLooked = true;
    DeviceEventEmitter.emit('netInfo.networkStatusDidChange', network);
  }, 50);
  return unread;
};

setNetwork(true);

const linkListeners = new Set<(link: { url: string }) => void>();
jest.spyOn(Linking, 'addEventListener').mockImplementation((_type, listener) => {
  linkListeners.add(listener);
  return { remove: () => linkListeners.delete(listener) } as unknown as EmitterSubscription;
});

/** Presses a link in another app, which starts this one if it isn't running. */
export function followLink(url: string) {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  for (const listener of linkListeners) listener({ url });
}

/** Starts the app as the build registers it, with a local back end of its own. Once in each file. */
export async function startApp(
  situation: Parameters<BackEnd['situation']>[0] = 'guest',
  { isNewHere = false } = {},
) {
  backEnd = await start(0);
  backEnd.situation(situation);
  globalThis.__ENVIRONMENT__ = backEnd.environment();

  const roots: Record<string, ComponentType> = {};
  jest.spyOn(AppRegistry, 'registerComponent').mockImplementation((name, provide) => {
    roots[name] = provide();
    return name;
  });
  if (!isNewHere) rememberEarlierVisit();
  require('../index');
  Root = roots.main!;
  // The app draws by itself, whenever a reply or a timer comes.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  render(<Root />);
  return backEnd;
}

/**
 * Android throws away all that is drawn and has it drawn anew, in the same process, when the customer changes the size of
 * texts or the language. It may also begin before the former drawing is gone.
 */
export function drawAnew({ isFormerGone }: { isFormerGone: boolean }) {
  const former = screen;
  if (isFormerGone) former.unmount();
  render(<Root />);
  if (!isFormerGone) former.unmount();
}

const getText = ({ children }: ReactTestInstance): string =>
  children.map((child) => (typeof child === 'string' ? child : getText(child))).join('');

/** A phone ends the app where a text stands outside of `Text`, be it only the 0 of an empty list. */
const findStrayTexts = () =>
  screen.UNSAFE_root.findAll(
    ({ type, children }) =>
      typeof type === 'string' &&
      (type as string) !== 'Text' &&
      children.some((child) => typeof child === 'string'),
  ).map(getText);

/** All others, such as a switch, have to hear `aria-label` as `accessibilityLabel`. Dialogs and what scrolls need no name. */
const knowsNames = /^(View|Text|TextInput|Image|RCTScrollView|Modal)$/;

const findUnheardNames = () =>
  screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && !!props['aria-label'] && !knowsNames.test(type),
  ).map(({ props }) => props['aria-label'] as string);

/** What a phone lays out otherwise than a browser, as far as the styles alone tell. `e2e/phoneLayout.ts` finds the rest. */
const misreadStyles: Record<string, (style: ViewStyle) => boolean> = {
  'flex outdoes flexBasis, and a text may be left without width': ({ flex, flexBasis }) =>
    flexBasis === 'auto' && flex! > 0,
  'aspectRatio takes the margins above and below off the height': (style) =>
    !!style.aspectRatio &&
    (style.width ?? 'auto') === 'auto' &&
    !!(style.marginVertical || style.marginTop || style.marginBottom),
  'aspectRatio goes by the width that maxWidth then takes away': ({ aspectRatio, width, maxWidth }) =>
    !!aspectRatio && !!maxWidth && typeof width === 'string' && width !== 'auto',
};

const findMisreadStyles = () =>
  screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string').flatMap((element) => {
    const style = StyleSheet.flatten(element.props.style as StyleProp<ViewStyle>) ?? {};
    return Object.keys(misreadStyles)
      .filter((mistake) => misreadStyles[mistake]!(style))
      .map((mistake) => ({ mistake, style, text: getText(element) }));
  });

/**
 * Waits until the check passes. The limit counts looks, not seconds: a screen's code is transformed when it first opens,
 * which may take many seconds, but only one look.
 */
export async function until(check: () => void) {
  for (let looks = 1; ; looks += 1)
    try {
      return check();
    } catch (failure) {
      if (looks === 100) throw failure;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
}

/** Waits for it and gives the uppermost. A failure says what there is instead. */
async function find(what: string, query: () => ReactTestInstance[]) {
  const failure = new Error(what); // made here, where it is known who asks
  try {
    await until(() => expect(query()).not.toHaveLength(0));
  } catch {
    const texts = screen.queryAllByText(/./).map(getText);
    failure.stack = failure.stack!.replace(what, `There is no ${what} among:\n${texts.join('\n')}\n`);
    throw failure;
  }
  expect(findStrayTexts()).toEqual([]);
  expect(findUnheardNames()).toEqual([]);
  expect(findMisreadStyles()).toEqual([]);
  return query().at(-1)!;
}

export const see = (text: Name) => find(`text ${text}`, () => screen.queryAllByText(text));

export const seeNoMore = (text: Name) => until(() => expect(screen.queryAllByText(text)).toHaveLength(0));

let touches = 0;

/** Each touch has a place of its own: two in one would be a double tap. */
const createTouch = (part: string) => ({
  persist: () => {},
  dispatchConfig: { registrationName: `on${part[0]!.toUpperCase()}${part.slice(1)}` },
  currentTarget: { measure: () => {} },
  nativeEvent: { pageX: 0, pageY: touches * 50, touches: [], changedTouches: [], timestamp: Date.now() },
});

/** The name of the field that has the focus. Pressing a button doesn't take it away, as it does in a browser. */
let lastField: Name | undefined;
const findFields = (label: Name) => screen.queryAllByLabelText(label, { exact: true });

/** What takes the focus away: another field, the keyboard's own button, or the app itself. */
function leaveField() {
  const field = lastField && findFields(lastField).at(-1);
  lastField = undefined;
  if (!field) return;
  fireEvent(field, 'blur', { nativeEvent: {} });
  fireEvent(field, 'endEditing', { nativeEvent: { text: field.props.value ?? '' } });
}
jest.spyOn(Keyboard, 'dismiss').mockImplementation(leaveField);

/** On a phone, what scrolls keeps a press for itself to put the keyboard away, unless it is told not to. */
function expectToBeHeard(button: ReactTestInstance, name: Name) {
  if (!lastField || findFields(lastField).length === 0) return;
  for (let view = button.parent; view; view = view.parent)
    if ((view.type as string) === 'RCTScrollView')
      expect([name, view.props.keyboardShouldPersistTaps]).toEqual([
        name,
        expect.stringMatching(/handled|always/),
      ]);
}

/** Presses what a screen reader calls so, once it can be pressed. */
export async function press(name: Name) {
  const button = await find(`button ${name}`, () =>
    screen.queryAllByRole(pressable, { name, disabled: false }),
  );
  expectToBeHeard(button, name);
  touches += 1;
  for (const part of ['responderGrant', 'responderRelease']) fireEvent(button, part, createTouch(part));
}

const findDialog = () => screen.UNSAFE_root.findAll(({ type }) => (type as string) === 'Modal').at(-1);

/** Chooses from a menu that slides up from below. It rises once it knows its size, and answers after it has gone. */
export async function choose(entry: Name) {
  const text = await see(entry);
  const layout = { x: 0, y: 0, width: 412, height: 800 };
  for (const view of findDialog()!.findAll(({ type, props }) => typeof type === 'string' && !!props.onLayout))
    fireEvent(view, 'layout', { nativeEvent: { layout } });
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  fireEvent.press(text);
  await seeNoMore(entry);
}

/** Writes into a field, in place of what it held. With `submitEditing` the keyboard's own button follows. */
export async function enter(label: Name, text: string, options?: { submitEditing: boolean }) {
  const field = await find(`field ${label}`, () => findFields(label));
  if (lastField !== label) leaveField();
  lastField = label;
  const { value = '', submitBehavior } = field.props;
  await customer.type(field, '{Backspace}'.repeat(value.length) + text, { ...options, skipBlur: true });
  if (options?.submitEditing && submitBehavior !== 'submit') leaveField();
}

/** Waits for a dialog of the system, and presses one of its buttons. */
export async function answerDialog(text: Name, button: string) {
  const { showAlert, getConstants } = DialogManagerAndroid!;
  await until(() => expect(showAlert).toHaveBeenCalled());
  const [dialog, , onAction] = showAlert!.mock.lastCall!;
  showAlert!.mockClear();
  expect(`${dialog.title}\n${dialog.message}`).toMatch(text);
  const { buttonClicked, ...keys } = getConstants!();
  const key = Object.keys(keys).find((name) => dialog[name] === button);
  expect(key).toBeDefined();
  await act(async () => onAction(buttonClicked, keys[key!]));
}

/** Its page doesn't load here. */
export const findWebPage = () =>
  find('web page', () => screen.UNSAFE_root.findAll(({ type }) => (type as string) === 'WebView'));

/** Holds a barcode before the camera. */
export async function scan(type: string, data: string) {
  const camera = await find('camera', () =>
    screen.UNSAFE_root.findAll((view) => typeof view.type === 'string' && !!view.props.onBarcodeScanned),
  );
  // Cameras send an empty box where they can't say which part of the picture the code is in.
  const bounds = { origin: { x: 0, y: 0 }, size: { width: 0, height: 0 } };
  await act(async () => camera.props.onBarcodeScanned({ nativeEvent: { type, data, bounds } }));
}

/**
 * Presses the phone's Back key. Answers whether the app stays open. A dialog keeps the press for itself. Several presses come
 * together, as from a busy phone.
 */
export async function goBack(presses = 1) {
  const dialog = findDialog();
  if (dialog) {
    await act(async () => dialog.props.onRequestClose?.());
    return true;
  }
  const { invokeDefaultBackPressHandler: leave } = DeviceEventManager!;
  leave!.mockClear();
  await act(async () => {
    for (let press = 0; press < presses; press++) DeviceEventEmitter.emit('hardwareBackPress');
    // Nobody presses again before that.
    await new Promise(requestAnimationFrame);
  });
  return leave!.mock.calls.length === 0;
}
