import { getFirstServiceYear } from '../../state/filterServices';
import { serviceSchema, toFormValues, toService } from './serviceForm';

const oilChange = { itemName: 'Oil', action: 'change', dateCompleted: '3/7/2025', mileage: '45,000' };

test('a service keeps its data when it is edited and saved', () => {
  const values = toFormValues({ ...oilChange, partCost: '34,99' });
  expect(toService(serviceSchema.parse(values), '7')).toMatchObject({
    itemName: 'Oil',
    serviceItemId: '7',
    dateCompleted: '03/07/2025',
    mileage: '45000',
    partCost: '34.99',
    laborCost: '',
  });
});

test.each([
  [{ partCost: '12' }, undefined],
  [{ partCost: '12.5' }, undefined],
  [{ partCost: '.50' }, undefined],
  [{ partCost: '1,299' }, 'Only numbers allowed.'],
  [{ partCost: '12.' }, 'Only numbers allowed.'],
  [{ laborCost: '12.505' }, 'Only numbers allowed.'],
  [{ otherCost: '123456789' }, 'Only numbers allowed.'],
  [{ itemName: '' }, 'Item Name is required.'],
  [{ mileage: '' }, 'Mileage is required.'],
  [{ action: 'polish' }, 'Action is required.'],
])('the service %j gives the error %p', (change, message) => {
  const { error } = serviceSchema.safeParse({ ...toFormValues(oilChange), ...change });
  expect(error?.issues[0]?.message).toBe(message);
});

test.each([
  ['2019', 2018],
  ['2027', 2026],
  ['2028', 2027],
  ['', 2027],
])('in 2027, the first service year of a "%s" model is %i', (vehicleYear, first) => {
  jest.setSystemTime(new Date(2027, 0, 3));
  expect(getFirstServiceYear(vehicleYear)).toBe(first);
});
