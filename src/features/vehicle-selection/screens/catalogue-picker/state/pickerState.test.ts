import { getYMMYConfiguration } from './getYMMYConfiguration';
import type { SectionTitle } from './sections';
import {
  filterItems,
  fuzzyFilterItems,
  prepareAcesSectionData,
  prepareDisplayNameFromYMMEModel,
} from './ymmeChoices';
import { initialYmmeState, type YmmeAction, type YmmeState, ymmeReducer } from './ymmeReducer';

const car = 'Car & Truck';
const short = ['Year', 'Make', 'Model', 'Engine'];
const long = ['Year', 'Make', 'Model', '(SubModel)', '(Engine)'];
test.each([
  { isTransitionPhase: true, isHolvik: true, vehicleType: 'Motorcycle', steps: short, types: false },
  { isTransitionPhase: true, isHolvik: false, vehicleType: car, steps: short, types: true },
  { isTransitionPhase: true, isHolvik: false, vehicleType: 'Motorcycle', steps: long, types: true },
  { isTransitionPhase: false, isHolvik: true, vehicleType: car, steps: long, types: true },
])('the steps for %p', ({ steps, types, ...situation }) => {
  const { requiredSections, optionalSections, showVehicleType, showSubmodel } =
    getYMMYConfiguration(situation);
  expect([...requiredSections, ...optionalSections.map((section) => `(${section})`)]).toEqual(steps);
  expect([showVehicleType, showSubmodel]).toEqual([types, steps === long]);
});

const choose = (state: YmmeState, title: string, extras = {}) => {
  const model = prepareAcesSectionData(state.currentSection, { id: `${title} id`, title, ...extras });
  const type = `change_${state.currentSection.toLowerCase()}`;
  return ymmeReducer(state, { type, payload: { model, showSubmodel: true } } as YmmeAction);
};

test('a choice opens the next step and clears the later choices, and going back clears nothing', () => {
  let state = choose(choose(initialYmmeState, '2013'), 'Volkswagen');
  state = choose(state, 'Jetta', { vehicleTypeId: 5 });
  state = choose(state, 'GLI', { vehicleTypeId: 6 });
  state = choose(state, '2.0L', { driveTypeId: 1 });
  expect(state).toMatchObject({
    currentSection: 'Engine',
    model: {
      year: '2013',
      make: 'Volkswagen',
      subModel: 'GLI',
      engineId: '2.0L id',
      vehicleTypeId: 6,
      driveTypeId: 1,
    },
  });
  expect(prepareDisplayNameFromYMMEModel(state.model)).toBe('2013 Volkswagen Jetta GLI');

  const goBack = (currentSection: SectionTitle) =>
    ymmeReducer(state, { type: 'change_section', payload: { currentSection } });
  expect(choose(goBack('SubModel'), 'GLI', { vehicleTypeId: 6 }).model).toEqual(state.model);
  // The engine may not exist for this sub-model.
  expect(choose(goBack('SubModel'), 'Base').model).not.toHaveProperty('engineId');

  const back = goBack('Model');
  expect(back.model).toBe(state.model);
  expect(choose(back, 'Golf')).toEqual({
    currentSection: 'SubModel',
    model: { year: '2013', make: 'Volkswagen', makeId: 'Volkswagen id', model: 'Golf', modelId: 'Golf id' },
  });
});

test('the filter matches any part of a name and keeps the groups', () => {
  const groups = [
    { title: 'Popular Makes', data: [{ id: '1', title: 'Ford' }] },
    { title: 'All Makes', data: [{ id: '2', title: 'Acura' }] },
  ];
  const find = (query: string) =>
    filterItems(groups, query).map(({ data }) => data.map(({ title }) => title));
  expect([find('FO'), find('ura'), find('x')]).toEqual([
    [['Ford'], []],
    [[], ['Acura']],
    [[], []],
  ]);
});

test.each([
  ['f150', ['F-150']],
  ['F 150 ', ['F-150']],
  ['-', ['F-150']],
  [' ', ['F-150', 'Chevrolet']],
  ['Chevy', ['Chevrolet']],
  ['tesla', []],
])('"%s" finds %j', (typed, found) => {
  const data = ['F-150', 'Chevrolet'].map((title) => ({ id: title, title }));
  expect(fuzzyFilterItems([{ title: 'All', data }], typed)[0]!.data.map(({ title }) => title)).toEqual(found);
});
