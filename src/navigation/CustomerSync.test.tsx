/*
 * Signs a customer out by resetting the store and checks which screens remain. The small
 * navigation tree uses the route names that `closeCustomerScreens` looks for, so both must change
 * together. `CustomerSync` stands beside the container and reaches it through the shared ref.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SET_CUSTOMER_INFO } from '@/core/constants';
import { initialState, resetStoreToInitialValues } from '@/core/session/userSlice';
import { store } from '@/core/store/store';
import { CustomerSync } from './CustomerSync';
import { appNavigationContainerRef } from './navigationRef';

const Root = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Stack = createStackNavigator();
const Empty = () => null;

const AccountTab = () => (
  <Stack.Navigator>
    <Stack.Screen name="Account" component={Empty} />
    <Stack.Screen name="OrderHistory" component={Empty} />
  </Stack.Navigator>
);
const Tab = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="AccountTab" component={AccountTab} />
    <Tabs.Screen name="HomeTab" component={Empty} />
  </Tabs.Navigator>
);

test('after a sign-out the customer’s orders are closed, even in a hidden tab', () => {
  // The id must be in the store before the render: `CustomerSync` starts with it as the last known
  // one, and closes nothing when the last one was empty.
  const customerInfo = { ...initialState.customerInfo, profileId: '7' };
  store.dispatch({ type: SET_CUSTOMER_INFO, payload: customerInfo });
  render(
    <Provider store={store}>
      <NavigationContainer ref={appNavigationContainerRef}>
        <Root.Navigator>
          <Root.Screen name="Tab" component={Tab} />
          <Root.Screen name="StandaloneRewardsNavigator" component={Empty} />
        </Root.Navigator>
      </NavigationContainer>
      <CustomerSync />
    </Provider>,
  );
  const open = (screen: string, params?: object) =>
    act(() => appNavigationContainerRef.navigate('Tab', { screen, params } as never));
  const getRoute = () => appNavigationContainerRef.getCurrentRoute()?.name;

  // `Account` lies below, so the tab's stack has index 1. With index 0 there would be nothing to
  // pop.
  open('AccountTab', { screen: 'OrderHistory', initial: false });
  expect(getRoute()).toBe('OrderHistory');
  // Hides the tab, so the pop reaches its stack only because the action names that stack's key as
  // its target.
  open('HomeTab');
  // This route is among the customer's modals, so the reset must take it off the root and uncover
  // `HomeTab`.
  act(() => appNavigationContainerRef.navigate('StandaloneRewardsNavigator' as never));
  act(() => void store.dispatch(resetStoreToInitialValues()));
  expect(getRoute()).toBe('HomeTab');
  // Names no inner screen, so the tab shows whatever is on top of its stack; `Account` proves that
  // the orders were popped and not just hidden.
  open('AccountTab');
  expect(getRoute()).toBe('Account');
});
