const ReactNative = require('react-native');
const [major, minor, patch] = require('react-native/package.json').version.split('.').map(Number);

// Worklets that use `Platform` capture this whole module, and reanimated would call every getter of a plain object.
Object.setPrototypeOf(ReactNative, Object.create(Object.prototype));
// The mocked version is 1000.0.0, for which some libraries take an outdated path.
ReactNative.NativeModules.PlatformConstants.getConstants = () => ({
  reactNativeVersion: { major, minor, patch },
});

// The mocked function returns nothing.
ReactNative.NativeModules.RNCNetInfo.getCurrentState = async () => ({
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  details: {},
});

// The mocked text input lacks this method, which places the cursor.
ReactNative.TextInput.prototype.setSelection = () => {};
// The mocked view lacks these commands, which draw the ripple of a press.
require('react-native/Libraries/Components/View/ViewNativeComponent').Commands = {
  hotspotUpdate() {},
  setPressed() {},
};

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// With this mock, the key-value store keeps its values in memory.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: { createHybridObject: () => ({}) } }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: {
    getCookieHeader: async () => '',
    set: async () => true,
    clearAll: async () => true,
    clearAllStores: async () => true,
  },
}));
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

require('react-native-gesture-handler/jestSetup');
require('react-native-reanimated').setUpTests();
