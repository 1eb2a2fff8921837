import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions, TransitionSpecs } from '@react-navigation/stack';
import { memo, useEffect } from 'react';
import { bottomSheetInterpolator } from '@/components/kv-mobile-components/bottom-sheet/BottomSheetWrapper';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { bodyFonts } from '@/design-system/theme/bodyFonts';
import { DotHost } from '@/features/fulfillment/components/cart-buttons/DotHost';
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

/** The registry checks each screen against its route, so nothing is left to check here. */
const Stack = createStackNavigator();

const toRoute = ({ name, ...route }: (typeof bottomSheets)[number]) => (
  <Stack.Screen key={name} name={name} {...route} />
);

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.white },
  // The library names other faces for a browser than the rest of the app has.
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
 * The container doesn't hear a browser's back button, and lets each press on a busy phone's count. Who listens last is asked
 * first: this stands after the container, and before what may cover it.
 */
function BackButtonFallback() {
  useEffect(() => setBackFallback(goBack), []);
  return null;
}

/** By then the shop has started, and the first press has been answered. */
const PRELOAD_DELAY_MS = 3000;

function RootStack() {
  const start = useLinks();
  useEffect(() => {
    const idle = setTimeout(preloadSheets, PRELOAD_DELAY_MS);
    return () => clearTimeout(idle);
  }, []);
  useHideBootSplash(!!start);
  if (!start) return null;
  return (
    <DotHost>
      <NavigationContainer
        ref={setContainerRef}
        theme={theme}
        documentTitle={documentTitle}
        initialState={start.initialState}
        onReady={handleFirstScreen}
        onStateChange={handleScreenChange}
        // "ProductDetails" and the like lie in the tabs, and modals open them by their names.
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
    </DotHost>
  );
}

/**
 * The whole shop: the tabs and, above them, everything that can open from anywhere. What changes around it doesn't draw
 * it anew. A component of its own lies inside, because React 19.2 forgets to renew the effect events of memoised ones.
 */
export const RootStackScreen = memo(() => <RootStack />);
