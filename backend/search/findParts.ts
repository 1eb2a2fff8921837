import { shelves } from '../world/catalogue/categories';
import { allProducts } from '../world/catalogue/products';
import type { Product } from '../world/types';
import { vehicles } from '../world/vehicles/vehicles';
import { landingPageOf } from './redirects';
import { createNameIndex } from './nameIndex';
import { toNumber, toPlainWords, toSearch, toWords } from './words';

const nameOf = ({ title, shelf }: Product) => `${title} ${shelf.name}`;

let index: ReturnType<typeof createNameIndex> | undefined;
const getIndex = () => (index ??= createNameIndex(allProducts().map(nameOf)));

const partWords = [...new Set(shelves.flatMap(({ name }) => toWords(name)))].filter(
  (word) => word.length > 2 && word !== 'car',
);

/** "Start" is enough for a starter, but "se" for nothing. */
const isPartWord = (typed: string) =>
  partWords.some((word) => word === typed || (typed.length > 4 && word.startsWith(typed)));

/** What isn't on the right is good for the left. Only the rear has to be named: few parts go there. */
const otherPlaces = new Map([
  ['front', 'Rear'],
  ['left', 'Right'],
  ['right', 'Left'],
]);

const isAt = (product: Product, place: string) =>
  product.fits
    ? !product.position?.includes(otherPlaces.get(place)!)
    : toWords(nameOf(product)).includes(place);

const withAll = (products: readonly Product[], words: string[], withTypos?: boolean) => {
  const places = words.filter((word) => otherPlaces.has(word));
  const names = new Set(
    getIndex().findAll(
      words.filter((word) => !otherPlaces.has(word)),
      withTypos,
    ),
  );
  return products.filter(
    (product) => names.has(nameOf(product)) && places.every((place) => isAt(product, place)),
  );
};

const FEWEST_DIGITS = 4;
const withNumber = (products: readonly Product[], number: string) =>
  /\d/.test(number) && number.length >= FEWEST_DIGITS
    ? products.filter(({ partNumber }) => toNumber(partNumber).startsWith(number))
    : [];

/** Says what is wrong or wanted, and not which part. Any other word does: a "timing belt" is no serpentine belt. */
const asides = new Set(
  toWords(
    `auto automotive bad best broke broken burnt buy car change changing cheap cheapest complete cracked
    dead do doesnt down dying fail failed failing fix go good grind grinding hard how hum humming i in is it
    kit leak leaking loud need new noise noisy not oem old on original out pair part quiet repair replace
    replacement replacing set size slow squeak squeaking squeaky squeal squealing thing to truck vehicle weak
    what where which wont work working worn`,
  ),
);

/** Of a search that also names a vehicle, only the rest is about the part: "Golf" is no typo of a "Gold" battery. */
const vehicleWords = new Set([
  'beemer',
  'bimmer',
  'caddy',
  'chevy',
  'merc',
  'vw',
  ...vehicles.flatMap(({ make, model, engine, generation }) => {
    // What trims of several words are made of may be a part, as in "Red Line".
    const trims = generation.subModels.filter((trim) => !/[ -]/.test(trim));
    const name = [make, model, engine, ...trims].join(' ');
    return [...toWords(name), ...toPlainWords(name)];
  }),
]);

const isAboutPart = (word: string) =>
  !asides.has(word) && !/\d/.test(word) && (isPartWord(word) || !vehicleWords.has(word));

/**
 * What somebody searches for: by its number, by all of their words, by those that are about the part, or else each of
 * several parts.
 */
export const findParts = (products: readonly Product[], text: string): Product[] => {
  const page = landingPageOf(text);
  if (page) return products.filter(({ shelf }) => page.shelves.includes(shelf.name));
  const numbered = withNumber(products, toNumber(text));
  if (numbered.length > 0) return numbered;
  const words = toSearch(text);
  const exact = withAll(products, words);
  if (exact.length > 0) return exact;
  const meant = withAll(products, words.filter(isAboutPart), true);
  if (meant.length > 0) return meant;
  const several = text
    .split(/\b(?:and|with)\b|[&+,]/)
    .filter((one) => one !== text && toSearch(one).some(isPartWord));
  return [...new Set(several.flatMap((one) => findParts(products, one)))];
};
