/*
 * Turns a fixed table of topics and categories into the specifications of one vehicle. Each value
 * is a template that is filled with the vehicle's facts; a value that can't be filled is dropped,
 * and a category goes when it has no value left. Topics stay even when they end up empty. The ids
 * come from positions in the table and not in the result, so they mean the same category for every
 * vehicle.
 */
import type { PictureName } from '../pictures/pictures';
import type { Vehicle } from '../types';
import { fillTemplate, readFacts } from './facts';

/**
 * The keys of values are the labels shown to the reader, and the texts are templates, not finished
 * values.
 */
interface Category {
  picture: PictureName;
  values: Record<string, string>;
}

/**
 * The order of the entries sets the ids. Add new topics and categories at the end, because one
 * that is put in between renumbers those after it.
 */
const specifications: Record<string, Record<string, Category>> = {
  'Fluids and Capacities': {
    'Engine Oil': { picture: 'oilFilter', values: { Grade: '{oil}', 'Amount with Filter': '{oilAmount}' } },
    Coolant: { picture: 'radiator', values: { 'Whole System': '{coolantAmount}' } },
  },
  'Electrical System': {
    Battery: { picture: 'battery', values: { Size: '{battery}' } },
    Headlights: { picture: 'headlightBulb', values: { 'Low Beam': '{bulb}' } },
  },
  'Wheels and Brakes': {
    'Wheel Nuts': { picture: 'wheelHub', values: { Torque: '{wheelTorque}' } },
    'Brake Pads': { picture: 'brakePads', values: { 'Thinnest Lining Allowed': '{padLimit}' } },
  },
  'Ignition and Wipers': {
    'Spark Plugs': { picture: 'sparkPlug', values: { Torque: '{plugTorque}' } },
    'Wiper Blades': { picture: 'wiperBlade', values: { 'Driver and Passenger': '{wipers}' } },
  },
};

/** Topics, their categories, and the values of each category. Values that the vehicle lacks are left out. */
export const readSpecifications = (vehicle: Vehicle) => {
  const facts = readFacts(vehicle);
  // No facts means no topics at all, unlike a vehicle that lacks a few values, which still gets
  // all the topics.
  if (!facts) return [];
  // The ids are given before the filter runs. 'Brake Pads' is the second category of the third
  // topic and gets 32, even where 'Wheel Nuts' with 31 is left out. As the two numbers are joined
  // without a separator, both counts should stay below ten: with eleven of each, 1 and 11 would
  // give the same id as 11 and 1.
  return Object.entries(specifications).map(([name, categories], topic) => ({
    id: String(topic + 1),
    name,
    categories: Object.entries(categories)
      .map(([categoryName, { picture, values }], index) => ({
        id: `${topic + 1}${index + 1}`,
        name: categoryName,
        picture,
        values: Object.entries(values).flatMap(([label, text]): [string, string][] => {
          const value = fillTemplate(text, facts);
          // The pair sits in a second array because flatMap removes one level; without it, label
          // and value would end up side by side in a flat list. An empty text is dropped like an
          // undefined one.
          return value ? [[label, value]] : [];
        }),
      }))
      .filter(({ values }) => values.length > 0),
  }));
};
