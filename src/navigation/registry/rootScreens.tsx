/*
 * Turns the entries of the registry into lists of names, components and options for the root
 * stack. Full modals are used as they are, modals get a ground for the status bar, and sheets get
 * the sheet's frame. The lists are built once, when the module loads, and building the sheets also
 * collects what `preloadSheets` later starts.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ReactNode, useMemo } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetWrapper } from '@/components/kv-mobile-components/bottom-sheet/BottomSheetWrapper';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { lazyScreen } from './lazyScreen';
import { fullModals, modals, sheets } from './registry';
import type { Screen, ScreenProps, SheetFrameSettings } from './types';

/** Adds a white background behind the status bar. The top inset is zero for the content, as the space is already used. */
function BelowStatusBar({ children }: { children: ReactNode }) {
  // With insets of 47 above and 34 below, the view pads 47, and the content reads 0 above and
  // still 34 below.
  const insets = useSafeAreaInsets();
  // Keeps the same object until the insets change, so that readers of the context don't render
  // again without need.
  const remaining = useMemo(() => ({ ...insets, top: 0 }), [insets]);
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <StatusBar animated translucent={false} backgroundColor="white" barStyle="dark-content" />
      <SafeAreaInsetsContext value={remaining}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

type GetId = (route: { params: object | undefined }) => string | undefined;

/** An entry of any route, without the type of its parameters. */
interface AnyEntry {
  load: () => Promise<unknown>;
  options?: StackNavigationOptions;
  /**
   * With `never`, entries whose `getId` expects the parameters of one certain route fit too.
   */
  getId?: (route: never) => string | undefined;
}

/**
 * Must not run during a render: it creates new component types, and React would mount the open
 * screens again and lose their state.
 */
const toScreens = <Entry extends AnyEntry>(
  entries: Record<string, Entry>,
  toComponent: (entry: Entry) => Screen,
) =>
  Object.entries(entries).map(([name, entry]) => ({
    name,
    component: toComponent(entry),
    options: entry.options,
    getId: entry.getId as GetId | undefined,
  }));

const toScreen = ({ load }: AnyEntry) => lazyScreen(load as () => Promise<Screen>);

/**
 * Has to be declared before `bottomSheets`, which fills it.
 */
const sheetPreloads: (() => Promise<void>)[] = [];

function toModal(entry: AnyEntry): Screen {
  const Content = toScreen(entry);
  return function Modal(props: ScreenProps) {
    return (
      <BelowStatusBar>
        <Content {...props} />
      </BelowStatusBar>
    );
  };
}

/**
 * The frame isn't lazy, so it is there even while the content still loads or has failed.
 */
function toSheet(entry: AnyEntry & SheetFrameSettings): Screen {
  const Content = toScreen(entry);
  sheetPreloads.push(Content.preload);
  return function Sheet(props: ScreenProps) {
    return (
      <BottomSheetWrapper
        navigation={props.navigation}
        closeIconAccessibilityName={entry.closeIconAccessibilityName}
        isKeyboardAware={entry.isKeyboardAware}
        hideCloseButton={entry.hideCloseButton}
        hardwareBackEnabled={entry.hardwareBackEnabled}
        showPanelHandle={entry.showPanelHandle}
        xIconColor={entry.xIconColor}
        gestureEnabled={entry.options?.gestureEnabled}
      >
        <Content {...props} />
      </BottomSheetWrapper>
    );
  };
}

export const fullModalsScreens = toScreens(fullModals, toScreen);
export const modalScreens = toScreens(modals, toModal);
export const bottomSheets = toScreens(sheets, toSheet);

/** A sheet's height depends on its content. If its code came later, the sheet would open small and then grow. */
export const preloadSheets = () => sheetPreloads.forEach((preload) => void preload());

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
