import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { initializeOneTrust } from '@/analytics/consent/oneTrustConsent';
import { QualtricsFeedback } from '@/analytics/feedback/qualtricsFeedback';
import { trackAppLaunchedCount } from '@/core/ratingPrompt';
import '@/design-system/theme/fonts'; // a browser asks for them at once
import { App } from '@/navigation/App';
import { readLaunchLink } from '@/navigation/links/launchLink';
import { enableAndroidFontFix } from '@/navigation/start/androidFontFix';
import { connectServices } from '@/navigation/start/connectServices';
import { fetchFirstData } from '@/navigation/start/fetchFirstData';
import { withReduxProvider } from '@/navigation/start/withReduxProvider';
import { KeyboardModule } from '@/platform/vendors/keyboardModule';

void readLaunchLink();
connectServices();
KeyboardModule.init();
void initializeOneTrust();
enableAndroidFontFix();
void trackAppLaunchedCount();
void QualtricsFeedback.initializeQualtrics();
LogBox.ignoreAllLogs();
void fetchFirstData();

const Root = withReduxProvider(App);
// The app's own name. Expo's shell and the browser start what is called "main".
AppRegistry.registerComponent('trel-app', () => Root);
registerRootComponent(Root);
