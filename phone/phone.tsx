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

/** Returning customers see neither the welcome screen nor the invitation to join. */
function markAsReturningCustomer() {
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
/** Sets the network state that the phone reports, and tells the app about the change. */
export function setNetwork(isThere: boolean, isInternetReachable = isThere) {
  network = {
    type: isThere ? 'wifi' : 'none',
    isConnected: isThere,
    isInternetReachable,
    details: isThere ? {} : null,
  };
  DeviceEventEmitter.emit('netInfo.networkStatusDidChange', network);
}

/** Android checks the network after the first request for its state. Until then, it reports that there is none. */
const uncheckedNetwork = { type: 'unknown', isConnected: false, isInternetReachable: false, details: {} };
let isNetworkChecked = false;
NativeModules.RNCNetInfo.getCurrentState = async () => {
  if (isNetworkChecked) return network;
  setTimeout(() => {
    isNetworkChecked = true;
    DeviceEventEmitter.emit('netInfo.networkStatusDidChange', network);
  }, 50);
  return uncheckedNetwork;
};

setNetwork(true);

const linkListeners = new Set<(link: { url: string }) => void>();
jest.spyOn(Linking, 'addEventListener').mockImplementation((_type, listener) => {
  linkListeners.add(listener);
  return { remove: () => linkListeners.delete(listener) } as unknown as EmitterSubscription;
});

/** Opens a link from another app. It starts this app if it isn't running. */
export function followLink(url: string) {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  for (const listener of linkListeners) listener({ url });
}

/** Starts the app by its entry file, with a local back end of its own. Each test file can call this only once. */
export async function startApp(
  situation: Parameters<BackEnd['situation']>[0] = 'guest',
  { isFirstLaunch = false } = {},
) {
  backEnd = await start(0);
  backEnd.situation(situation);
  globalThis.__ENVIRONMENT__ = backEnd.environment();

  const roots: Record<string, ComponentType> = {};
  jest.spyOn(AppRegistry, 'registerComponent').mockImplementation((name, provide) => {
    roots[name] = provide();
    return name;
  });
  if (!isFirstLaunch) markAsReturningCustomer();
  require('../index');
  Root = roots.main!;
  // The app renders by itself whenever a reply or a timer comes, not only inside `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  render(<Root />);
  return backEnd;
}

/**
 * Android recreates the activity in the same process when the customer changes the font size or the language. The new
 * one may start before the old one is destroyed.
 */
export function recreateActivity({ isOldDestroyed }: { isOldDestroyed: boolean }) {
  const oldScreen = screen;
  if (isOldDestroyed) oldScreen.unmount();
  render(<Root />);
  if (!isOldDestroyed) oldScreen.unmount();
}

const getText = ({ children }: ReactTestInstance): string =>
  children.map((child) => (typeof child === 'string' ? child : getText(child))).join('');

/** A text outside of `Text` crashes the app on a phone, even the 0 of an empty list. */
const findStrayTexts = () =>
  screen.UNSAFE_root.findAll(
    ({ type, children }) =>
      typeof type === 'string' &&
      (type as string) !== 'Text' &&
      children.some((child) => typeof child === 'string'),
  ).map(getText);

/**
 * Only these elements know `aria-label`. Others, such as a switch, need `accessibilityLabel`. Dialogs and scroll views
 * need no name.
 */
const supportsAriaLabel = /^(View|Text|TextInput|Image|RCTScrollView|Modal)$/;

const findIgnoredLabels = () =>
  screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && !!props['aria-label'] && !supportsAriaLabel.test(type),
  ).map(({ props }) => props['aria-label'] as string);

/** Styles that a phone lays out differently from a browser. `e2e/phoneLayout.ts` finds the other differences. */
const misreadStyles: Record<string, (style: ViewStyle) => boolean> = {
  'flex overrides flexBasis, so a text may have no width': ({ flex, flexBasis }) =>
    flexBasis === 'auto' && flex! > 0,
  'aspectRatio subtracts the vertical margins from the height': (style) =>
    !!style.aspectRatio &&
    (style.width ?? 'auto') === 'auto' &&
    !!(style.marginVertical || style.marginTop || style.marginBottom),
  'aspectRatio uses the width before maxWidth limits it': ({ aspectRatio, width, maxWidth }) =>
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
 * Waits until the check passes. The limit counts attempts, not seconds: Jest transforms the code of a screen when it
 * first opens. That may take many seconds, but it is only one attempt.
 */
export async function until(check: () => void) {
  for (let attempts = 1; ; attempts += 1)
    try {
      return check();
    } catch (failure) {
      if (attempts === 100) throw failure;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
}

/** Waits for a match and returns the topmost one. The error lists the texts on the screen. */
async function find(what: string, query: () => ReactTestInstance[]) {
  const failure = new Error(what); // created here, so that its stack contains the caller
  try {
    await until(() => expect(query()).not.toHaveLength(0));
  } catch {
    const texts = screen.queryAllByText(/./).map(getText);
    failure.stack = failure.stack!.replace(what, `There is no ${what} among:\n${texts.join('\n')}\n`);
    throw failure;
  }
  expect(findStrayTexts()).toEqual([]);
  expect(findIgnoredLabels()).toEqual([]);
  expect(findMisreadStyles()).toEqual([]);
  return query().at(-1)!;
}

export const findText = (text: Name) => find(`text ${text}`, () => screen.queryAllByText(text));

export const waitUntilGone = (text: Name) => until(() => expect(screen.queryAllByText(text)).toHaveLength(0));

let touches = 0;

/** Each touch has its own position, because two at the same one would be a double tap. */
const createTouch = (part: string) => ({
  persist: () => {},
  dispatchConfig: { registrationName: `on${part[0]!.toUpperCase()}${part.slice(1)}` },
  currentTarget: { measure: () => {} },
  nativeEvent: { pageX: 0, pageY: touches * 50, touches: [], changedTouches: [], timestamp: Date.now() },
});

/** The label of the field with the focus. Unlike in a browser, pressing a button doesn't remove the focus. */
let focusedField: Name | undefined;
const findFields = (label: Name) => screen.queryAllByLabelText(label, { exact: true });

/** Called by whatever removes the focus: another field, the keyboard's submit key and `Keyboard.dismiss`. */
function blurField() {
  const field = focusedField && findFields(focusedField).at(-1);
  focusedField = undefined;
  if (!field) return;
  fireEvent(field, 'blur', { nativeEvent: {} });
  fireEvent(field, 'endEditing', { nativeEvent: { text: field.props.value ?? '' } });
}
jest.spyOn(Keyboard, 'dismiss').mockImplementation(blurField);

/**
 * On a phone, a press inside a scroll view only closes the keyboard, unless `keyboardShouldPersistTaps` says otherwise.
 */
function expectPressToWork(button: ReactTestInstance, name: Name) {
  if (!focusedField || findFields(focusedField).length === 0) return;
  for (let view = button.parent; view; view = view.parent)
    if ((view.type as string) === 'RCTScrollView')
      expect([name, view.props.keyboardShouldPersistTaps]).toEqual([
        name,
        expect.stringMatching(/handled|always/),
      ]);
}

/** Presses the control with this accessible name, once it is enabled. */
export async function press(name: Name) {
  const button = await find(`button ${name}`, () =>
    screen.queryAllByRole(pressable, { name, disabled: false }),
  );
  expectPressToWork(button, name);
  touches += 1;
  for (const part of ['responderGrant', 'responderRelease']) fireEvent(button, part, createTouch(part));
}

const findDialog = () => screen.UNSAFE_root.findAll(({ type }) => (type as string) === 'Modal').at(-1);

/**
 * Chooses an item of a menu at the bottom. The menu opens once it knows its size, and runs the action after it has
 * closed.
 */
export async function choose(entry: Name) {
  const text = await findText(entry);
  const layout = { x: 0, y: 0, width: 412, height: 800 };
  for (const view of findDialog()!.findAll(({ type, props }) => typeof type === 'string' && !!props.onLayout))
    fireEvent(view, 'layout', { nativeEvent: { layout } });
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  fireEvent.press(text);
  await waitUntilGone(entry);
}

/** Replaces the text of a field. With `submitEditing`, it also presses the keyboard's submit key. */
export async function enter(label: Name, text: string, options?: { submitEditing: boolean }) {
  const field = await find(`field ${label}`, () => findFields(label));
  if (focusedField !== label) blurField();
  focusedField = label;
  const { value = '', submitBehavior } = field.props;
  await customer.type(field, '{Backspace}'.repeat(value.length) + text, { ...options, skipBlur: true });
  if (options?.submitEditing && submitBehavior !== 'submit') blurField();
}

/** Waits for a system dialog, and presses one of its buttons. */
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

/** The web view doesn't load its page here. */
export const findWebPage = () =>
  find('web page', () => screen.UNSAFE_root.findAll(({ type }) => (type as string) === 'WebView'));

/** Shows a barcode to the camera. */
export async function scan(type: string, data: string) {
  const camera = await find('camera', () =>
    screen.UNSAFE_root.findAll((view) => typeof view.type === 'string' && !!view.props.onBarcodeScanned),
  );
  // Some cameras don't know where the code is in the picture, and send an empty box.
  const bounds = { origin: { x: 0, y: 0 }, size: { width: 0, height: 0 } };
  await act(async () => camera.props.onBarcodeScanned({ nativeEvent: { type, data, bounds } }));
}

/**
 * Presses the phone's Back key, and returns whether the app stays open. An open dialog handles the press. Several
 * presses arrive together, as on a busy phone.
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
    // The next press comes after this frame at the earliest.
    await new Promise(requestAnimationFrame);
  });
  return leave!.mock.calls.length === 0;
}
