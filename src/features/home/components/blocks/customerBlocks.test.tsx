import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { UPDATE_CUSTOMER_INFO, UPDATE_IS_LOGGED_IN, USER_TYPE } from '@/core/constants';
import { store } from '@/core/store/store';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { CSVehicleCard } from './customerBlocks';

test('Home shows "No Vehicle Selected" only after the customer and the garage have loaded', () => {
  store.dispatch({ type: UPDATE_IS_LOGGED_IN, payload: true });
  render(
    <Provider store={store}>
      <NavigationContext value={{} as never}>
        <CSVehicleCard />
      </NavigationContext>
    </Provider>,
  );
  expect(screen.queryByText('No Vehicle Selected')).toBeNull();

  const userType = String(USER_TYPE.TARNEX_USER);
  act(() => void store.dispatch({ type: UPDATE_CUSTOMER_INFO, payload: { userType } }));
  expect(screen.queryByText('No Vehicle Selected')).toBeNull();
  act(() => void store.dispatch(setVehicleState({ hasFetchedOtherVehicles: true })));
  expect(screen.getByText('No Vehicle Selected')).toBeVisible();
});
