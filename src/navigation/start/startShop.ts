import type { ComponentType } from 'react';
import { LogBox } from 'react-native';
import { initializeOneTrust } from '@/analytics/consent/oneTrustConsent';
import { QualtricsFeedback } from '@/analytics/feedback/qualtricsFeedback';
import { restoreFeatureFlags } from '@/core/configuration/refreshGlobalConfig';
import { trackAppLaunchedCount } from '@/core/ratingPrompt';
import { store } from '@/core/store/store';
import { KeyboardModule } from '@/platform/vendors/keyboardModule';
import { App } from '../App';
import { readLaunchLink } from '../links/launchLink';
import { enableAndroidFontFix } from './androidFontFix';
import { registerAppServices } from './registerAppServices';
import { fetchFirstData } from './fetchFirstData';
import { withReduxProvider } from './withReduxProvider';

/** The start-up sequence. Returns the root component. */
export function startShop(): ComponentType {
  void readLaunchLink();
  registerAppServices();
  store.dispatch(restoreFeatureFlags());
  KeyboardModule.init();
  void initializeOneTrust();
  enableAndroidFontFix();
  void trackAppLaunchedCount();
  void QualtricsFeedback.initializeQualtrics();
  LogBox.ignoreAllLogs();
  void fetchFirstData();
  return withReduxProvider(App);
}
