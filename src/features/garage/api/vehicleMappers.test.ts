import {
  isAcesVinLicensePlateData,
  mapGetVehicleResponse,
  mapVehicleRawToVehicleRequest,
  parseVehicle,
} from './vehicleMappers';
import type { VehicleInfo } from './wire';

const attributes = {
  year: '2019',
  makeId: 33,
  modelId: 3301,
  vehicleTypeId: 5,
  vehicleQuestionsIds: { engineBaseId: 7, subModelId: 20 },
  vehicleQuestionsNames: { makeName: 'Honda', modelName: 'Civic', subModelName: 'LX' },
};

const garage = (...vehiclesInfo: VehicleInfo[]) => {
  const { defaultVehicle, vehicles, vehicleCount } = mapGetVehicleResponse({ vehiclesInfo });
  const show = ({ year, make }: { year: string; make: string }) => `${year} ${make}`;
  return [defaultVehicle && show(defaultVehicle), vehicles.map(show), vehicleCount];
};

test('one vehicle is the default, and the others are sorted by year and make', () => {
  const ford = { year: '2015', make: 'Ford', vehicleName: '2015 Ford F-150' };
  const preferred = { ...ford, preferredVehicle: true };

  expect(garage()).toEqual([null, [], 0]);
  expect(
    garage({ make: 'Jeep' }, ford, { year: '2019', make: 'Honda' }, preferred, {
      year: '2019',
      make: 'Acura',
    }),
  ).toEqual(['2015 Ford', ['2019 Acura', '2019 Honda', '2015 Ford', ' Jeep'], 5]);
  // A preferred vehicle without a name and a second preferred one aren't shown, but they count.
  expect(garage({ ...preferred, vehicleName: '' })).toEqual([null, [], 1]);
  expect(garage(preferred, { ...preferred, make: 'Jeep' })).toEqual(['2015 Ford', [], 2]);
});

test('an empty garage is accepted, and a reply without vehicles is an error', () => {
  expect(mapGetVehicleResponse({ vehiclesInfo: undefined })).toMatchObject({ vehicles: [], vehicleCount: 0 });
  expect(() => mapGetVehicleResponse({})).toThrow('no vehicles');
});

test('missing details come from the vehicle catalogue or have a default', () => {
  expect(parseVehicle({ acesVehicleAttributes: attributes })).toMatchObject({
    year: '2019',
    make: 'Honda',
    model: 'Civic',
    modelId: 3301,
    displayName: '',
    maintenance: { drivingCondition: 'normal', mileageRateType: 'Month', currentMileage: '' },
  });
  expect(
    parseVehicle({ year: '2018', severeOrNormal: 'severe', selectMileageRate: 'mileageRatePerDay' }),
  ).toMatchObject({ year: '2018', maintenance: { drivingCondition: 'severe', mileageRateType: 'Day' } });
});

test('the request for a decoded vehicle has all known attributes and no invented ones', () => {
  const toBody = (info: VehicleInfo) => JSON.parse(JSON.stringify(mapVehicleRawToVehicleRequest(info)));

  expect(toBody({ year: '2019', make: 'Honda', model: 'Civic', acesVehicleAttributes: attributes })).toEqual({
    acesVehicleAttributes: {
      engineIds: { engineBaseId: 7 },
      year: 2019,
      makeId: 33,
      makeName: 'Honda',
      modelId: 3301,
      modelName: 'Civic',
      subModelId: 20,
      subModelName: 'LX',
      vehicleTypeId: 5,
    },
  });
  expect(toBody({})).toEqual({
    acesVehicleAttributes: { engineIds: {}, makeId: null, makeName: '', modelId: null, modelName: '' },
  });
  expect(isAcesVinLicensePlateData({ mileageRate: null })).toBe(true);
  expect(isAcesVinLicensePlateData({ vehicleId: '3301191', vehicleDisplayName: '' })).toBe(false);
});
