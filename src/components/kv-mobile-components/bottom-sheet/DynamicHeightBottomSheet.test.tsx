/*
 * Tests opening, closing, Back handling, screen reader access and bottom padding of sheets inside
 * a `ScreenWithSheets`. `renderSheets` returns one handle for each sheet, and `open` expands a
 * sheet, reports a layout and lets the animation finish. Back presses go through a set of
 * listeners kept here, and the keyboard height comes from a mock, so no test needs a device.
 */
import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Orvex } from '@/design-system/orvex/Orvex';
import type { BackListener } from '@/platform/back/types';
import { useKeyboardHeight } from '@/platform/keyboard';
import { useDynamicHeightBottomSheet } from './BottomSheetContext';
import { ScreenWithSheets } from './ScreenWithSheets';
import { DynamicHeightBottomSheet, type DynamicHeightBottomSheetHandle } from './DynamicHeightBottomSheet';

jest.mock('@/platform/keyboard', () => ({ useKeyboardHeight: jest.fn(() => 0) }));

// An open sheet hides its siblings from queries by role.
configure({ defaultIncludeHiddenElements: true });

/**
 * Jest moves `jest.mock` above this line and accepts the outer variable because its name starts
 * with `mock`. The set is first used when a sheet subscribes. It keeps insertion order, so a
 * listener that is removed and added again becomes the newest.
 */
const mockBackListeners = new Set<BackListener>();
jest.mock('@/platform/back', () => ({
  addBackListener: (listener: BackListener) => {
    mockBackListeners.add(listener);
    return () => mockBackListeners.delete(listener);
  },
}));
/** As on a phone: calls the latest listener first, until one handles the press. */
const pressBack = () => [...mockBackListeners].toReversed().some((listener) => listener());

// The sheet library warns about missing native views.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

/**
 * Needs Jest's fake timers. `act` applies the state updates that the timers cause.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

/**
 * The name tells the sheets apart. Before its first opening a sheet renders no content, so neither
 * text exists.
 */
function FormState({ name }: { name: string }) {
  const { bottomSheetDidClose } = useDynamicHeightBottomSheet();
  return <Text>{`${name} ${bottomSheetDidClose ? 'closed' : 'not closed'}`}</Text>;
}

/** Tests have no layout, so every element reports this height. */
function measure(height: number) {
  // A string type means a host element. Without that check, the components that pass `onLayout`
  // down would match too.
  const views = screen.root.findAll(({ type, props }) => typeof type === 'string' && !!props.onLayout);
  for (const view of views)
    fireEvent(view, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 400, height } } });
  for (const content of screen.root.findAll(
    ({ type, props }) => typeof type === 'string' && !!props.onContentSizeChange,
  ))
    fireEvent(content, 'contentSizeChange', 400, 300);
}

/** Renders a screen with one sheet for each name. */
function renderSheets(...sheets: ({ name: string } & ComponentProps<typeof DynamicHeightBottomSheet>)[]) {
  const handles = sheets.map(() => createRef<DynamicHeightBottomSheetHandle>());
  render(
    <GestureHandlerRootView>
      <Orvex>
        <ScreenWithSheets
          sheets={sheets.map(({ name, ...props }, index) => (
            <DynamicHeightBottomSheet key={name} ref={handles[index]} {...props}>
              <FormState name={name} />
            </DynamicHeightBottomSheet>
          ))}
        >
          <Text>The screen</Text>
        </ScreenWithSheets>
      </Orvex>
    </GestureHandlerRootView>,
  );
  // The handles are set even though closed sheets have rendered nothing yet, as the sheet attaches
  // its handle before it returns null.
  return handles.map(({ current }) => current!);
}

async function open(sheet?: DynamicHeightBottomSheetHandle) {
  // Expanding comes before measuring, because a sheet that was never opened has no views to
  // measure.
  act(() => sheet!.expand());
  measure(800);
  await settle();
}

test('a sheet that is opened before it is measured opens afterwards, unless it was closed again', async () => {
  const [address, store] = renderSheets({ name: 'address' }, { name: 'store' });
  act(() => address!.expand());
  act(() => store!.expand());
  act(() => store!.close());
  measure(800);
  await settle();
  // Only the address sheet is open, so it takes this press. The second press finds no listener,
  // which shows that the store sheet stayed closed.
  expect(pressBack()).toBe(true);
  await settle();
  expect(screen.getByText('address closed')).toBeTruthy();
  expect(pressBack()).toBe(false);
});

test('the back button closes the newest sheet first, and closed sheets ignore it', async () => {
  const onClose = jest.fn();
  const [address, store] = renderSheets({ name: 'address', onClose }, { name: 'store' });
  expect(pressBack()).toBe(false);

  // Opened in the reverse order of rendering.
  await open(store);
  await open(address);
  expect(screen.getByText('address not closed')).toBeTruthy();

  // `void` drops the boolean, so that the callback returns nothing to `act`.
  act(() => void pressBack());
  await settle();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('address closed')).toBeTruthy();
  expect(screen.getByText('store not closed')).toBeTruthy();

  act(() => void pressBack());
  await settle();
  expect(screen.getByText('store closed')).toBeTruthy();
  expect(pressBack()).toBe(false);

  measure(1200); // the screen grows, as when a keyboard closes
  await settle();
  // A new layout must not reopen a closed sheet, which would subscribe to Back again.
  expect(pressBack()).toBe(false);

  // Opening a sheet again also resets the closed state that its content sees.
  act(() => address!.expand());
  await settle();
  expect(screen.getByText('address not closed')).toBeTruthy();
});

test('a screen reader finds the newest sheet, and nothing behind it', async () => {
  // Overrides the default set above, so that hidden elements don't count here.
  const canFind = (text: string) => screen.queryByText(text, { includeHiddenElements: false }) !== null;
  const getReadableTexts = () => ['The screen', 'address not closed', 'store not closed'].filter(canFind);
  const [address, store] = renderSheets({ name: 'address' }, { name: 'store' });
  expect(getReadableTexts()).toEqual(['The screen']);
  await open(address);
  expect(getReadableTexts()).toEqual(['address not closed']);
  await open(store);
  expect(getReadableTexts()).toEqual(['store not closed']);
  act(() => store!.close());
  await settle();
  expect(getReadableTexts()).toEqual(['address not closed']);
});

// Without a keyboard, the space is the footer height plus 46. An open keyboard replaces the footer
// height, and the 46 is added only with `applyExtraPaddingToKeyboard`: 320 + 46, without the
// footer's 800. `checkoutPadding` gives 300 whatever the keyboard does.
test.each([
  [{}, 0, 46],
  [{ onApply: () => {} }, 0, 800 + 46], // every element is 800 high
  [{}, 320, 320],
  [{ applyExtraPaddingToKeyboard: true, onApply: () => {} }, 320, 320 + 46],
  [{ checkoutPadding: true }, 320, 300],
])(
  'with %p and a keyboard height of %i, the space below the content is %i',
  async (props, keyboard, space) => {
    // Each case sets the height, 0 included, as a mocked return value carries over to later calls.
    jest.mocked(useKeyboardHeight).mockReturnValue(keyboard);
    const [sheet] = renderSheets({ name: 'form', ...props });
    await open(sheet);
    let content = screen.getByText('form not closed').parent;
    // Climbs past the components to the nearest host element, the view that has the padding.
    while (typeof content?.type !== 'string') content = content!.parent;
    expect(StyleSheet.flatten(content.props.style).paddingBottom).toBe(space);
  },
);
