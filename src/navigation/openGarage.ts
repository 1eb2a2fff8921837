import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { appNavigationContainerRef } from './navigationRef';

const FORMS = ['VehicleDetails', 'AddOrEditService'];

/** Opens the customer's vehicles. An open form stays open, as it may have unsaved changes. */
export function openGarage(): void {
  const tabs = appNavigationContainerRef.getRootState()?.routes.find(({ name }) => name === 'Tab')?.state;
  const tab = tabs?.routes.find(({ name }) => name === 'VehicleTab');
  const hasForm = tab && FORMS.includes(getFocusedRouteNameFromRoute(tab) ?? '');
  appNavigationContainerRef.navigate('Tab', {
    screen: 'VehicleTab',
    params: hasForm ? undefined : { screen: 'Vehicle' },
  });
}
