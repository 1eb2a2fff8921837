import { seededNumber, seededChoice } from '../seededRandom';
import type { Product } from '../types';
import type { PartType } from './partType';

/** Specifications that the vehicle determines. They must be the same for all parts that fit it. */
const givenByVehicle = new Set([
  'Bed Length',
  'Bolt Circle',
  'Bolt Holes',
  'Core Width',
  'Extended Length',
  'Gap',
  'Inlet Diameter',
  'Length',
  'Mounting Bolts',
  'Nominal Thickness',
  'Opening Temperature',
  'Outside Circumference',
  'Outside Diameter',
  'Pulley Grooves',
  'Ribs',
  'Splines',
  'Studs',
  'Teeth',
  'Terminals',
  'Thread Size',
  'Width',
]);

/**
 * The seed for the value of a specification. Parts for the same vehicle share it, so that a wheel has as many studs
 * as its rotor has holes.
 */
const seedOf = ({ sku, fits, position }: Product, name: string, values: string | unknown[]) => {
  if (!fits || !givenByVehicle.has(name)) return `${sku} ${name}`;
  return typeof values === 'string' ? `${fits.value} ${values}` : `${fits.value} ${position} ${name}`;
};

const splitWords = (text: string) => text.split(/[ ,]+/);

const toText = (product: Product, name: string, values: PartType['specifications'][string]) => {
  const seed = seedOf(product, name, values);
  if (typeof values === 'string') {
    const choices = values.split(' | ');
    const title = splitWords(product.title);
    // A value that the product's title names is used. A word that several values share doesn't count, such as "DOT" in
    // "DOT 4".
    const isNamed = (value: string) =>
      splitWords(value).some(
        (word) =>
          title.includes(word) && choices.every((one) => one === value || !splitWords(one).includes(word)),
      );
    return choices.find(isNamed) ?? seededChoice(seed, choices);
  }
  const [lowest, highest, unit = ''] = values;
  return `${seededNumber(seed, lowest, highest)} ${unit}`.trim();
};

/** What the product page shows about a product, apart from its price. */
export const detailsOf = (product: Product) => {
  const { specifications, about, features } = product.shelf.partType;
  return {
    about,
    features,
    specifications: [
      { name: 'Brand', value: product.brand },
      ...(product.position ? [{ name: 'Position', value: product.position }] : []),
      ...Object.entries(specifications).map(([name, values]) => ({
        name,
        value: toText(product, name, values),
      })),
    ],
  };
};
