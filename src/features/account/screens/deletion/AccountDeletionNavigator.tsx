import { createStackNavigator } from '@react-navigation/stack';
import { screenLayout } from '@/navigation/stack/screenLayout';
import { AccountDeletion } from './AccountDeletion';
import { AccountDeletionComplete } from './AccountDeletionComplete';

export type AccountDeletionRoutes = { AccountDeletion: undefined; AccountDeletionComplete: undefined };

const Stack = createStackNavigator<AccountDeletionRoutes>();

export const AccountDeletionNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={screenLayout}>
    <Stack.Screen name="AccountDeletion" component={AccountDeletion} />
    <Stack.Screen name="AccountDeletionComplete" component={AccountDeletionComplete} />
  </Stack.Navigator>
);
