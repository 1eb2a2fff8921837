import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions, TransitionSpecs } from '@react-navigation/stack';
import { memo, useEffect } from 'react';
import { bottomSheetInterpolator } from '@/components/kv-mobile-components/bottom-sheet/BottomSheetWrapper';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { bodyFonts } from '@/design-system/theme/bodyFonts';
import { FlyToCartHost } from '@/features/fulfillment/components/cart-buttons/FlyToCartHost';
import { setBackFallback } from '@/platform/back';
import { BusyOverlay } from './BusyOverlay';
import { documentTitle } from './documentTitle';
import { CustomerSync } from './CustomerSync';
import { useHideBootSplash } from './hideBootSplash';
import { useLinks } from './links/useLinks';
import { appNavigationContainerRef, setContainerRef } from './navigationRef';
import { handleFirstScreen, handleScreenChange } from './handleScreenChange';
import { bottomSheets, fullModalsScreens, modalScreens, preloadSheets } from './registry/rootScreens';
import { withReducedMotion } from './stack/animations';
import { appStack } from './stack/appStack';
import { TabScreen } from './tabs/TabScreen';

/** Untyped, because the registry checks the screens' parameters. */
const Stack = createStackNavigator();

const toRoute = ({ name, ...route }: (typeof bottomSheets)[number]) => (
  <Stack.Screen key={name} name={name} {...route} />
);

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.white },
  // In a browser the library's theme has other fonts than the app.
  fonts: {
    regular: bodyFonts['font-body-regular'],
    medium: bodyFonts['font-body-medium'],
    bold: bodyFonts['font-body-bold'],
    heavy: bodyFonts['font-body-heavy'],
  } as Theme['fonts'],
};

const getRootOptions = (): StackNavigationOptions => ({
  headerShown: false,
  animation: withReducedMotion('scale_from_center'),
  gestureEnabled: true,
  gestureResponseDistance: 16,
});
const modalOptions: StackNavigationOptions = {
  cardOverlayEnabled: true,
};
const sheetOptions: StackNavigationOptions = {
  cardStyleInterpolator: bottomSheetInterpolator,
  transitionSpec: {
    open: TransitionSpecs.BottomSheetSlideInSpec,
    close: TransitionSpecs.BottomSheetSlideOutSpec,
  },
  detachPreviousScreen: false,
  cardOverlayEnabled: true,
  gestureDirection: 'vertical',
  gestureResponseDistance: 1000,
  cardStyle: { backgroundColor: colors.transparent },
};

const goBack = () => {
  const canGoBack = appNavigationContainerRef.isReady() && appNavigationContainerRef.canGoBack();
  if (canGoBack) appNavigationContainerRef.goBack();
  return canGoBack;
};

/**
 * Replaces the container's own handling of the back button, which ignores a browser's button and counts every press on a
 * busy phone. The newest listener is called first, so this must be after the container and before anything that covers it.
 */
function BackButtonFallback() {
  useEffect(() => setBackFallback(goBack), []);
  return null;
}

/** Preloading waits, so that it doesn't slow down the start of the shop or the first press. */
const PRELOAD_DELAY_MS = 3000;

function RootStack() {
  const start = useLinks();
  useEffect(() => {
    const timer = setTimeout(preloadSheets, PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  useHideBootSplash(!!start);
  if (!start) return null;
  return (
    <FlyToCartHost>
      <NavigationContainer
        ref={setContainerRef}
        theme={theme}
        documentTitle={documentTitle}
        initialState={start.initialState}
        onReady={handleFirstScreen}
        onStateChange={handleScreenChange}
        // Modals open screens inside the tabs by name, such as "ProductDetails".
        navigationInChildEnabled
      >
        <Stack.Navigator {...appStack} screenOptions={getRootOptions}>
          <Stack.Screen name="Tab" component={TabScreen} />
          <Stack.Group screenOptions={modalOptions}>
            {[...fullModalsScreens, ...modalScreens].map(toRoute)}
          </Stack.Group>
          <Stack.Group screenOptions={sheetOptions}>{bottomSheets.map(toRoute)}</Stack.Group>
        </Stack.Navigator>
      </NavigationContainer>
      <BackButtonFallback />
      <CustomerSync />
      <BusyOverlay />
    </FlyToCartHost>
  );
}

/**
 * The whole shop: the tabs, and the screens that open above them. `memo` prevents renders when `App` changes. The inner
 * component is needed because React 19.2 doesn't update effect events in memoised components.
 */
export const RootStackScreen = memo(() => <RootStack />);
