import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import '@/design-system/theme/fonts'; // a browser asks for them at once
import { startShop } from '@/navigation/start/startShop';

const Root = startShop();

// The app's own name. Expo's shell and the browser start what is called "main".
AppRegistry.registerComponent('trel-app', () => Root);
registerRootComponent(Root);
