import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
// A browser asks for the typefaces at once.
import '@/components/kv-mobile-components/icons/iconFont';
import '@/design-system/theme/fonts';
import { startShop } from '@/navigation/start/startShop';

const Root = startShop();

// The app's own name. Expo's shell and the browser start what is called "main".
AppRegistry.registerComponent('trel-app', () => Root);
registerRootComponent(Root);
