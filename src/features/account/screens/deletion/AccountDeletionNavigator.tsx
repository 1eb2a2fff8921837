/*
 * Groups the two deletion pages in a stack of their own, so that the account stack can hold them
 * as one route and open either by name.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '@/navigation/stack/appStack';
import { AccountDeletion } from './AccountDeletion';
import { AccountDeletionComplete } from './AccountDeletionComplete';

/**
 * Neither page takes parameters. The completion page is opened by this name from a plain route
 * object, so rename both together.
 */
export type AccountDeletionRoutes = { AccountDeletion: undefined; AccountDeletionComplete: undefined };

const Stack = createStackNavigator<AccountDeletionRoutes>();

export const AccountDeletionNavigator = () => (
  <Stack.Navigator {...appStack} screenOptions={{ headerShown: false }}>
    <Stack.Screen name="AccountDeletion" component={AccountDeletion} />
    <Stack.Screen name="AccountDeletionComplete" component={AccountDeletionComplete} />
  </Stack.Navigator>
);
