import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Text, View } from 'react-native';

/** As little as a page of this framework can be: what the app's own start and its answers are compared with. */
registerRootComponent(function BarePage() {
  const [isPressed, setPressed] = useState(false);
  return (
    <View>
      <Text onPress={() => setPressed(true)}>{isPressed ? 'Pressed' : 'Bare'}</Text>
    </View>
  );
});
