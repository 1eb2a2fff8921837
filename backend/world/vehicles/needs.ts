import { seededChoice } from '../seededRandom';
import type { Vehicle } from '../types';
import { typeOf } from './catalogueIds';
import type { Body } from './makeTable';

/**
 * The properties of a vehicle that decide which parts fit, such as the group size of its battery. `wiper` has two
 * values, all others have one.
 * A part is made for one value of one property.
 */
export const needs = [
  'platform',
  'series',
  'engine',
  'ignition',
  'oil',
  'battery',
  'wiper',
  'bulb',
  'bed',
  'size',
] as const;
export type Need = (typeof needs)[number];
export type Needs = Partial<Record<Need, string[]>>;

/** Makes of the same maker share their parts. */
const makers: Record<string, string[]> = {
  GM: ['Buick', 'Cadillac', 'Chevrolet', 'GMC', 'Pontiac', 'Saturn'],
  Ford: ['Ford', 'Lincoln', 'Mercury'],
  Mopar: ['Chrysler', 'Dodge', 'Jeep', 'Ram'],
  Honda: ['Acura', 'Honda'],
  Toyota: ['Lexus', 'Scion', 'Toyota'],
  Nissan: ['Infiniti', 'Nissan'],
  Hyundai: ['Hyundai', 'Kia'],
  VW: ['Audi', 'Porsche', 'Volkswagen'],
};
const makerOf = Object.fromEntries(
  Object.entries(makers).flatMap(([maker, makes]) => makes.map((make) => [make, maker])),
);

/** The years in which makers changed most of their parts. */
const eras = [1990, 2003, 2014];
const eraOf = (year: number) => eras.findLast((era) => era <= year)!;

const small: Body[] = ['compact', 'sports', 'small SUV'];
const medium: Body[] = ['midsize', 'full size', 'van'];
const bySize = <Item>(body: Body, [first, second, third]: [Item, Item, Item]) =>
  small.includes(body) ? first : medium.includes(body) ? second : third;

const batteries: Record<string, [string, string, string]> = {
  GM: ['75', '48', '78'],
  Ford: ['96R', '65', '65'],
  Mopar: ['34', '94R', '65'],
  Honda: ['51R', '24F', '24F'],
  Toyota: ['35', '24F', '27F'],
  Nissan: ['35', '24F', '27F'],
  Hyundai: ['124R', '35', '94R'],
  VW: ['47', '48', '49'],
};
const europeanMakers = ['VW', 'BMW', 'Land Rover', 'Mercedes-Benz', 'Mini', 'Volvo'];

/** The first blade is for the driver's side. */
const wipers: [string[], string[], string[]] = [
  ['26 18', '26 16', '24 18', '22 20'],
  ['26 18', '26 20', '28 18', '24 20'],
  ['22 20', '24 22', '24 20', '22 18'],
];

const bulbOf = (maker: string, from: number) => {
  if (from < 1998) return '9004';
  if (europeanMakers.includes(maker)) return 'H7';
  return from < 2006 ? '9006' : 'H11';
};

/** The viscosity for this engine. */
const oilGradeOf = ({ year, engine, generation }: Vehicle) => {
  const maker = makerOf[generation.model.make.name] ?? generation.model.make.name;
  if (engine.includes('Diesel')) return '15W-40';
  if (europeanMakers.includes(maker)) return '5W-40';
  if (year < 1996) return '10W-30';
  if (year >= 2011 && ['Honda', 'Toyota', 'Subaru', 'Nissan', 'Mazda'].includes(maker)) return '0W-20';
  return year >= 2001 && ['Ford', 'Honda', 'Mopar'].includes(maker) ? '5W-20' : '5W-30';
};

/** The few needs of vehicles that aren't cars or trucks. */
const powersportNeeds = (vehicle: Vehicle): Needs => {
  const { body, model } = vehicle.generation;
  if (body === 'motorhome') return { oil: [oilGradeOf(vehicle)], battery: ['65'] };
  return {
    oil: [model.make.name === 'Harley-Davidson' ? '20W-50' : '10W-40'],
    battery: [body === 'motorcycle' ? 'YTX12-BS' : 'YTX20L-BS'],
  };
};

const engineNeeds = (vehicle: Vehicle, maker: string): Needs =>
  vehicle.engine === 'Electric'
    ? {}
    : {
        series: [`${maker} ${eraOf(vehicle.generation.from)}`],
        engine: [`${maker} ${vehicle.engine}`],
        // A diesel engine has no spark plugs.
        ...(!vehicle.engine.includes('Diesel') && { ignition: [`${maker} ${vehicle.engine}`] }),
        oil: [oilGradeOf(vehicle)],
      };

const readNeeds = (vehicle: Vehicle): Needs => {
  const { body, from, model } = vehicle.generation;
  if (typeOf(body) !== 'Car & Truck') return powersportNeeds(vehicle);

  const maker = makerOf[model.make.name] ?? model.make.name;
  const platform = `${maker} ${body === 'full size' ? 'midsize' : body} ${eraOf(from)}`;
  return {
    ...engineNeeds(vehicle, maker),
    platform: [platform],
    battery: [bySize(body, batteries[maker] ?? ['35', '48', '94R'])],
    wiper: seededChoice(`wipers ${model.name} ${from}`, bySize(body, wipers)).split(' '),
    bulb: [bulbOf(maker, from)],
    size: [body],
    ...(body.includes('pickup') && { bed: [platform] }),
  };
};

const cache = new WeakMap<Vehicle, Needs>();

/** The values that a vehicle needs. Its engine must be known. */
export const needsOf = (vehicle: Vehicle) => {
  const needs = cache.get(vehicle) ?? readNeeds(vehicle);
  cache.set(vehicle, needs);
  return needs;
};
