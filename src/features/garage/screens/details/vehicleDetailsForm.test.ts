import { vehicleDetailsSchema } from './vehicleDetailsForm';

const right = {
  currentMileage: '61480',
  mileageRate: '1000',
  mileageRateType: 'Month',
  name: '',
  color: '',
  vin: '',
  drivingCondition: 'normal',
  sendIntervals: false,
};

test.each([
  [{}, undefined],
  [{ name: "Ann's #1 (old) [A/C] | ’12" }, undefined],
  [{ color: 'Dark blue 2', vin: '1HGBH 41JXMN109186' }, undefined],
  [{ currentMileage: '' }, 'Current Mileage is a required field.'],
  [{ currentMileage: '1,061,480 ' }, undefined],
  [{ currentMileage: '61,5' }, 'Please enter a valid Mileage Number'],
  [{ mileageRate: '' }, 'Mileage rate is a required field.'],
  [{ mileageRate: '-5' }, 'Please enter a valid Mileage.'],
  [{ name: 'Café' }, 'Nickname contains special characters'],
  [{ name: '~' }, 'Nickname contains special characters'],
  [{ name: '{' }, 'Nickname contains special characters'],
  [{ name: '`' }, 'Nickname contains special characters'],
  [{ color: 'blue-grey' }, 'Color contains special characters'],
  [{ vin: '1-2' }, 'Vin contains special characters'],
])('the details %j give the error %p', (change, message) => {
  const { error } = vehicleDetailsSchema.safeParse({ ...right, ...change });
  expect(error?.issues[0]?.message).toBe(message);
});
