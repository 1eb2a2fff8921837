import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Text, View } from 'react-native';

/** The smallest possible React Native page. The app's start and its response to a press are compared with it. */
registerRootComponent(function BaselinePage() {
  const [isPressed, setPressed] = useState(false);
  return (
    <View>
      <Text onPress={() => setPressed(true)}>{isPressed ? 'Pressed' : 'Baseline'}</Text>
    </View>
  );
});
