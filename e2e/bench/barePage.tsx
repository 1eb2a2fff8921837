import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

/** As little as a page of this framework can be: what the app's own start is compared with. */
registerRootComponent(() => (
  <View>
    <Text>Bare</Text>
  </View>
));
