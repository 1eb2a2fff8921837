/*
 * Shows the web view screen in a small stack navigator of its own. The home screen has two
 * buttons: one opens an address through openInAppBrowser, the other navigates with HTML text, so
 * both kinds of source can be tried.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import '@/core/store/store';
import { Button } from '@/design-system/button/Button';
import { openInAppBrowser } from './openInAppBrowser';
import { WebViewScreen } from './WebViewScreen';

/**
 * The second name must be the route that openInAppBrowser navigates to.
 */
type Routes = { Home: undefined; WebViewModal: ComponentProps<typeof WebViewScreen>['route']['params'] };

const guide =
  '<body style="font: 16px system-ui; margin: 16px"><h1>Return policy</h1><p>Bring the part back within 90 days.</p>';

function Browser() {
  // The navigator is created once and kept in state. Creating it on each render would give React
  // new component types, and it would remount the stack and lose the open page.
  const [{ Navigator, Screen }] = useState(() => createStackNavigator<Routes>());
  return (
    <GestureHandlerRootView style={styles.screen}>
      <Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
        <Screen name="Home">
          {({ navigation }) => (
            <View style={styles.page}>
              <Button onPress={() => openInAppBrowser({ url: '/metadata.json', navigation })}>A page</Button>
              <Button onPress={() => navigation.navigate('WebViewModal', { source: { html: guide } })}>
                A text
              </Button>
            </View>
          )}
        </Screen>
        <Screen name="WebViewModal" component={WebViewScreen} />
      </Navigator>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  screen: { height: 600 },
  page: { padding: 16, gap: 16 },
});

export default { 'pages above the app': <Browser /> };
