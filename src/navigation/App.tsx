/*
 * Draws the root of the app, where one value, `shown`, decides between the shop and a full screen
 * in its place. The network state goes into the gate, and the gate's answer steers the launch
 * link, the snackbar and the branches of the JSX. The hooks stand above those branches, so they
 * keep running while the shop is replaced.
 */
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { trackLaunch, useTealiumLifecycleTracking } from '@/analytics/lifecycle';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useFetchGlobalConfigAfterBackgroundTimeout } from '@/core/configuration/useFetchGlobalConfigAfterBackgroundTimeout';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { WebViewUserAgent } from '@/core/environment/userAgents';
import { AlertHost } from '@/platform/alert';
import { BlurOnKeyboardHide } from '@/platform/keyboard/BlurOnKeyboardHide';
import { PressGuard } from '@/platform/press';
import { useNetworkState } from '@/platform/network-state/useNetworkState';
import { keepSplash } from '@/platform/splash';
import { ConnectionErrorScreen } from './gates/ConnectionErrorScreen';
import { ForceUpdateScreen } from './gates/ForceUpdateScreen';
import { MaintenanceBreakScreen } from './gates/MaintenanceBreakScreen';
import { useGate } from './gates/useGate';
import { useNetworkSnackbar } from './gates/useNetworkSnackbar';
import { useLaunchLink } from './links/useLaunchLink';
import { RootStackScreen } from './RootStackScreen';
import { useCategories } from './start/useCategories';

// Called at module level, so that it runs before the first render.
keepSplash();

/** Shows the shop, or a full screen such as "maintenance" that replaces it. */
export function App() {
  const network = useNetworkState();
  const { verdict, shown, retry } = useGate(network);

  useTealiumLifecycleTracking();
  // The empty dependency list ties this to the mount, so a change of `shown` doesn't count as
  // another launch. The first two calls aren't awaited, and `trackLaunch` doesn't wait for their
  // results.
  useEffect(() => {
    void ServiceModuleBridge.registerAndroidPushNotifications();
    void WebViewUserAgent.init();
    trackLaunch();
  }, []);

  useCategories();

  // Not inside the shop, because a new configuration may end the "update" screen.
  useFetchGlobalConfigAfterBackgroundTimeout();
  useLaunchLink(shown === 'shop', verdict === 'online');
  // The strict comparison lets only an explicit `false` count as offline; null or undefined
  // doesn't.
  useNetworkSnackbar(verdict === 'online' && network.isInternetReachable === false);

  return (
    <PressGuard>
      <StatusBar backgroundColor={colors.white} barStyle="dark-content" />
      {shown === 'shop' && <RootStackScreen />}
      {shown === 'connectionError' && <ConnectionErrorScreen onRetry={retry} />}
      {shown === 'maintenance' && <MaintenanceBreakScreen />}
      {shown === 'update' && <ForceUpdateScreen />}
      {shown !== 'maintenance' && <AlertHost />}
      <BlurOnKeyboardHide />
    </PressGuard>
  );
}
