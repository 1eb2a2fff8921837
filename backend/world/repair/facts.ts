/*
 * Derives the service values of a vehicle and puts them into texts. `readFacts` collects the
 * values of all vehicles that match and merges them, and `fillTemplate` uses the result.
 */
import { seededNumber } from '../seededRandom';
import type { Vehicle } from '../types';
import { typeOf } from '../vehicles/catalogueIds';
import { needsOf, type Need } from '../vehicles/needs';
import { possibleVehicles } from '../vehicles/vehicles';

/**
 * "V6" fills the first group and "4 cyl" the second. Without a match, as for "Electric", the
 * answer is 4.
 */
const cylinders = ({ engine }: Vehicle) =>
  Number(/V(\d+)|(\d+) cyl/.exec(engine)?.slice(1).find(Boolean) ?? 4);

/**
 * The ^ keeps "small SUV" out.
 */
const isTruck = ({ generation }: Vehicle) => /pickup|van|^SUV/.test(generation.body);

/** The values from a vehicle's service manual. */
const factsOf = (vehicle: Vehicle) => {
  const needs = needsOf(vehicle);
  const need = (name: Need) => needs[name]?.join(' and ');
  const { engine, generation } = vehicle;
  // Leaves out the engine, so the variants of one generation share their seeds.
  const key = `${generation.model.modelId} ${generation.from}`;
  const burns = engine !== 'Electric';
  // A diesel's text has to begin with its litres: 6.6 gives 13. For other engines, a V8 counts as
  // 7.
  const quarts = engine.includes('Diesel')
    ? Math.round(parseFloat(engine) * 2)
    : Math.min(cylinders(vehicle), 7) + seededNumber(`${key} oil`, 0, 4) / 10;
  return {
    oil: burns ? `SAE ${need('oil')}` : undefined,
    oilAmount: burns ? `${quarts} quarts` : undefined,
    coolantAmount: `${cylinders(vehicle) * 2 + seededNumber(`${key} coolant`, 0, 9) / 10} quarts`,
    plugTorque:
      burns && !engine.includes('Diesel') ? `${seededNumber(`${key} plug`, 13, 20)} ft-lb` : undefined,
    battery: `group size ${need('battery')}`,
    wipers: `${need('wiper')} inches`,
    bulb: need('bulb'),
    wheelTorque: isTruck(vehicle) ? '140 ft-lb' : '80 ft-lb',
    tirePressure: isTruck(vehicle) ? '35 psi' : '33 psi',
    padLimit: '3 mm',
  };
};

type Fact = keyof ReturnType<typeof factsOf>;

export type Facts = Partial<Record<Fact, string>>;

/**
 * The facts for a car or truck. Without a known engine, a fact lists all possible values. Other vehicles have no
 * facts.
 */
export const readFacts = (vehicle: Vehicle): Facts | undefined => {
  if (typeOf(vehicle.generation.body) !== 'Car & Truck') return undefined;
  const all = possibleVehicles(vehicle).map(factsOf);
  // The first vehicle is enough, because `factsOf` returns the same keys for all, even where a
  // value is undefined.
  const names = Object.keys(all[0]!) as Fact[];
  return Object.fromEntries(
    names.flatMap((name) => {
      // Drops undefined values and duplicates.
      const values = [...new Set(all.flatMap((facts) => facts[name] ?? []))];
      return values.length > 0 ? [[name, values.join(' or ')]] : [];
    }),
  );
};

/** Replaces placeholders such as "{oil}" by the facts. Returns undefined if the vehicle lacks one of them. */
export const fillTemplate = (text: string, facts: Facts) => {
  // Works because `readFacts` omits a fact without values instead of storing undefined.
  const missing = [...text.matchAll(/\{(\w+)\}/g)].some(([, name]) => !(name! in facts));
  return missing ? undefined : text.replace(/\{(\w+)\}/g, (_, name: Fact) => facts[name]!);
};
