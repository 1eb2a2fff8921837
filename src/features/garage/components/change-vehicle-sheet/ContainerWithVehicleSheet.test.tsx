import { NavigationContainer } from '@react-navigation/native';
import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { STORAGE_KEYS } from '@/core/constants';
import { deleteRequest, postRequest } from '@/core/http/requests';
import { getItem, setItem } from '@/core/storage/storage';
import { store } from '@/core/store/store';
import { Orvex } from '@/design-system/orvex/Orvex';
import { showAlert } from '@/platform/alert';
import { mapGetVehicleResponse } from '../../api/vehicleMappers';
import type { VehiclesReply } from '../../api/wire';
import { setVehicleState } from '../../state/vehiclesSlice';
import { ChangeVehicleSheetContext } from './ChangeVehicleSheetContext';
import { ContainerWithVehicleSheet } from './ContainerWithVehicleSheet';

jest.mock('@/core/http/requests');
jest.mock('@/core/cookies/cookies');
jest.mock('@/analytics/reporting/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
let mockPressBack: (() => void) | undefined;
jest.mock('@/platform/back/useBackListener', () => ({
  useBackListener: (onBack: () => void) => {
    mockPressBack = onBack;
  },
}));

// An open sheet hides the elements beside it.
configure({ defaultIncludeHiddenElements: true });
// The sheet's library warns that its native views are missing.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
const settle = () => act(() => jest.advanceTimersByTimeAsync(600));

const garage = (preferred?: string): VehiclesReply => ({
  vehiclesInfo: ['Civic', 'Camry'].map((model) => ({
    vehicleId: model,
    vehicleName: `2019 ${model}`,
    preferredVehicle: model === preferred,
  })),
});

const opener = () => screen.getByText('Change');
function Shelf() {
  const sheet = useContext(ChangeVehicleSheetContext);
  return <Text onPress={() => void sheet?.toggleVehicleSheet()}>Change</Text>;
}
const Tab = ContainerWithVehicleSheet(Shelf);

/** The customer's default vehicle is the Civic. They have opened the sheet from a fitment check. */
async function openSheet() {
  store.dispatch(setVehicleState({ ...mapGetVehicleResponse(garage('Civic')), showVehicleSnack: false }));
  await setItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION, 'Check if this fits your vehicle');
  render(
    <Provider store={store}>
      <GestureHandlerRootView>
        <Orvex>
          <NavigationContainer>
            <Tab />
          </NavigationContainer>
        </Orvex>
      </GestureHandlerRootView>
    </Provider>,
  );
  fireEvent.press(opener());
  await settle();
}
const pressBack = () => act(async () => mockPressBack?.());
const isOpen = () => screen.queryByText('Choose A Different Vehicle') !== null;
const vehicles = () => store.getState().vehicles;

test('a double tap chooses a vehicle once, and the sheet stays open until that is saved', async () => {
  let answer: ((reply: VehiclesReply) => void) | undefined;
  jest.mocked(postRequest).mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  await openSheet();

  fireEvent.press(screen.getByText('2019 Camry'));
  fireEvent.press(screen.getByText('2019 Camry'));
  await settle();
  await pressBack();
  await settle();
  expect(isOpen()).toBe(true);

  answer?.(garage('Camry'));
  await settle();
  expect(isOpen()).toBe(false);
  expect(postRequest).toHaveBeenCalledTimes(1);
  expect(vehicles()).toMatchObject({ defaultVehicle: { vehicleId: 'Camry' }, showVehicleSnack: true });
  expect(trackEvent).toHaveBeenCalledWith('Change_vehicle', {
    vehicleChangeType: 'Vehicle Details Click',
    vehicleChangeLocation: 'Change Vehicle Modal',
    vehicle_interaction_location: 'Check if this fits your vehicle',
  });
  expect(await getItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION)).toBeUndefined();
});

test('a failed choice shows an alert and changes nothing', async () => {
  jest.mocked(postRequest).mockRejectedValue(new Error('offline'));
  await openSheet();
  const before = vehicles();

  fireEvent.press(screen.getByText('2019 Camry'));
  await settle();
  expect(jest.mocked(showAlert).mock.lastCall?.slice(0, 2)).toEqual([
    'Kestrova',
    'Something went wrong while changing your vehicle.',
  ]);
  expect(vehicles()).toBe(before);
  expect(isOpen()).toBe(false);
});

test('a customer can shop without a vehicle, even if the back end still has a default one', async () => {
  jest.mocked(deleteRequest).mockResolvedValue(garage('Civic'));
  await openSheet();

  fireEvent.press(screen.getByText('SHOP WITHOUT VEHICLE'));
  await settle();
  expect(vehicles()).toMatchObject({ defaultVehicle: null, vehicleCount: 2 });
  expect(trackEvent).toHaveBeenCalledWith('shop_without_vehicle', expect.anything());

  fireEvent.press(opener());
  await settle();
  expect(screen.getByText('Select A Vehicle')).toBeTruthy();
  expect(screen.queryByText('SHOP WITHOUT VEHICLE')).toBeNull();
  await pressBack();
  await settle();
  expect(isOpen()).toBe(false);
});
