import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { appNavigationContainerRef } from './navigationRef';

const FORMS = ['VehicleDetails', 'AddOrEditService'];

/** Opens the customer's vehicles. A form that lies open over them stays: its changes may not be saved. */
export function openGarage(): void {
  const tabs = appNavigationContainerRef.getRootState()?.routes.find(({ name }) => name === 'Tab')?.state;
  const tab = tabs?.routes.find(({ name }) => name === 'VehicleTab');
  const hasForm = tab && FORMS.includes(getFocusedRouteNameFromRoute(tab) ?? '');
  appNavigationContainerRef.navigate('Tab', {
    screen: 'VehicleTab',
    params: hasForm ? undefined : { screen: 'Vehicle' },
  });
}
