import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Button } from '@/design-system';
import { AlertHost } from '@/platform/alert';
import { ChangeVehicleSheetContext } from './ChangeVehicleSheetContext';
import { ContainerWithVehicleSheet } from './ContainerWithVehicleSheet';

const Tabs = createBottomTabNavigator();

function Shelf() {
  const sheet = useContext(ChangeVehicleSheetContext);
  return (
    <View style={styles.page}>
      <Button onPress={() => void sheet?.toggleVehicleSheet()}>Change vehicle</Button>
    </View>
  );
}
const Shop = ContainerWithVehicleSheet(Shelf);

const styles = StyleSheet.create({
  phone: { height: 780 },
  page: { flex: 1, justifyContent: 'center', padding: 32 },
});

export default {
  'over a tab': (
    <GestureHandlerRootView style={styles.phone}>
      <Tabs.Navigator screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="ShopTab" component={Shop} />
        <Tabs.Screen name="VehicleTab" component={Shelf} />
      </Tabs.Navigator>
      <AlertHost />
    </GestureHandlerRootView>
  ),
};
