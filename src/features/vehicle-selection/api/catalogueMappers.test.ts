/*
 * Feeds small literal replies and choices to the mappers and compares the complete results,
 * including those for empty groups and missing replies.
 */
import { mapMakesResponse, mapModelsResponse, mapVehiclePayload } from './catalogueMappers';

test('makes and models are sorted by name within their groups', () => {
  // The ids are numbers here and texts in the result. The empty popular group gives no section.
  const makes = [
    { makeId: 7, makeName: 'ford' },
    { makeId: 3, makeName: 'Acura' },
  ];
  expect(mapMakesResponse({ popularMakes: [], otherMakes: makes })).toEqual([
    {
      title: 'All Makes',
      data: [
        { id: '3', title: 'Acura' },
        { id: '7', title: 'ford' },
      ],
    },
  ]);
  // Sorting uses `modelName`: "1500" comes before "Dart", although the title "Ram 1500" would come
  // after it.
  const ram = { modelId: 1, modelName: '1500', modelDisplayName: 'Ram 1500', vehicleTypeId: 5 };
  const dart = { modelId: 2, modelName: 'Dart', modelDisplayName: null, vehicleTypeId: 5 };
  const items = [
    { id: '1', title: 'Ram 1500', vehicleTypeId: 5 },
    { id: '2', title: 'Dart', vehicleTypeId: 5 },
  ];
  expect(mapModelsResponse({ popularModels: [dart], otherModels: [dart, ram] })).toEqual([
    { title: 'Popular Models', data: [items[1]] },
    { title: 'All Models', data: items },
  ]);
  expect([mapMakesResponse(null), mapModelsResponse({})]).toEqual([[], []]);
});

test('skipped attributes are not sent', () => {
  const ymmeModel = { year: '2013', make: 'Volkswagen', makeId: '57', modelId: '5701', vehicleTypeId: 5 };
  // The round trip through JSON drops undefined fields, as sending the request does. `engineIds`
  // therefore ends up as an empty object, while the missing model name stays as an empty text.
  expect(JSON.parse(JSON.stringify(mapVehiclePayload({ ymmeModel, vehicleType: 'Car & Truck' })))).toEqual({
    acesVehicleAttributes: {
      engineIds: {},
      year: 2013,
      makeId: 57,
      makeName: 'Volkswagen',
      modelId: 5701,
      modelName: '',
      vehicleTypeName: 'Car & Truck',
      vehicleTypeId: 5,
    },
  });
});
