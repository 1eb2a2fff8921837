/*
 * Checks which actions the menu offers to guests and members, for the default vehicle and others,
 * and inside the sheet.
 */
import type { GarageVehicle } from '../../state/vehicleRecords';
import { getMenuSettings } from './getMenuSettings';

/**
 * An empty rate stands for a vehicle without details, so the menu says "Add" rather than "Edit".
 */
const vehicle = (mileageRate = '') =>
  ({ aliasName: '', displayName: '2019 Honda Civic', maintenance: { mileageRate } }) as GarageVehicle;

test.each([
  ['a guest, the default vehicle', { isLoggedIn: false, isDefaultVehicle: true }, []],
  ['a guest, another vehicle', { isLoggedIn: false, isDefaultVehicle: false }, ['Set as Default Vehicle']],
  ['a member, the default vehicle', { isLoggedIn: true, isDefaultVehicle: true }, ['Add Vehicle Details']],
  [
    'a member, another vehicle',
    { isLoggedIn: true, isDefaultVehicle: false, vehicle: vehicle('1000') },
    ['Set as Default Vehicle', 'Edit Vehicle Details'],
  ],
  [
    'a member, in the sheet',
    { isLoggedIn: true, isDefaultVehicle: false, vehicleChangeSheetMode: true },
    ['Set as Default Vehicle'],
  ],
])('the menu for %s', (_, context, first) => {
  // The case is spread last, so its own vehicle, if it has one, replaces the default without a
  // rate.
  const { menuOptions, removeIndex, cancelIndex } = getMenuSettings({ vehicle: vehicle(), ...context });
  expect(menuOptions).toEqual([...first, 'Delete Vehicle', 'Cancel']);
  // Looks the labels up through the indexes, which must fit menus of different lengths.
  expect([menuOptions[removeIndex], menuOptions[cancelIndex]]).toEqual(['Delete Vehicle', 'Cancel']);
});
