import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
// Browsers start to load the fonts at once.
import '@/components/kv-mobile-components/icons/iconFont';
import '@/design-system/theme/fonts';
import { startShop } from '@/navigation/start/startShop';

const Root = startShop();

// The app's own name. Expo and browsers start the component that is registered as "main".
AppRegistry.registerComponent('trel-app', () => Root);
registerRootComponent(Root);
