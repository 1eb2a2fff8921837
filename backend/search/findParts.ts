import { shelves } from '../world/catalogue/categories';
import { allProducts } from '../world/catalogue/products';
import type { Product } from '../world/types';
import { vehicles } from '../world/vehicles/vehicles';
import { landingPageOf } from './redirects';
import { createNameIndex } from './nameIndex';
import { toNumber, toPlainWords, toSearchWords, toWords } from './words';

const nameOf = ({ title, shelf }: Product) => `${title} ${shelf.name}`;

let index: ReturnType<typeof createNameIndex> | undefined;
const getIndex = () => (index ??= createNameIndex(allProducts().map(nameOf)));

const partWords = [...new Set(shelves.flatMap(({ name }) => toWords(name)))].filter(
  (word) => word.length > 2 && word !== 'car',
);

/** A longer beginning of a word is enough, such as "start" for a starter. A short one isn't, such as "se". */
const isPartWord = (typed: string) =>
  partWords.some((word) => word === typed || (typed.length > 4 && word.startsWith(typed)));

/**
 * A part for the left must not be a right one, and so on. `front` only rules out rear parts, as most other parts
 * don't name a position.
 */
const oppositePositions = new Map([
  ['front', 'Rear'],
  ['left', 'Right'],
  ['right', 'Left'],
]);

const isForPosition = (product: Product, position: string) =>
  product.fits
    ? !product.position?.includes(oppositePositions.get(position)!)
    : toWords(nameOf(product)).includes(position);

const filterByWords = (products: readonly Product[], words: string[], withTypos?: boolean) => {
  const positions = words.filter((word) => oppositePositions.has(word));
  const names = new Set(
    getIndex().findAll(
      words.filter((word) => !oppositePositions.has(word)),
      withTypos,
    ),
  );
  return products.filter(
    (product) =>
      names.has(nameOf(product)) && positions.every((position) => isForPosition(product, position)),
  );
};

const MIN_DIGITS = 4;
const filterByNumber = (products: readonly Product[], number: string) =>
  /\d/.test(number) && number.length >= MIN_DIGITS
    ? products.filter(({ partNumber }) => toNumber(partNumber).startsWith(number))
    : [];

/** Words that don't name a part. All other words must match: a "timing belt" is not a serpentine belt. */
const ignoredWords = new Set(
  toWords(
    `auto automotive bad best broke broken burnt buy car change changing cheap cheapest complete cracked
    dead do doesnt down dying fail failed failing fix go good grind grinding hard how hum humming i in is it
    kit leak leaking loud need new noise noisy not oem old on original out pair part quiet repair replace
    replacement replacing set size slow squeak squeaking squeaky squeal squealing thing to truck vehicle weak
    what where which wont work working worn`,
  ),
);

/** Words that name a vehicle. They must not match parts, such as "golf" a "Gold" battery by a typo. */
const vehicleWords = new Set([
  'beemer',
  'bimmer',
  'caddy',
  'chevy',
  'merc',
  'vw',
  ...vehicles.flatMap(({ make, model, engine, generation }) => {
    // Trims of several words are left out, because their words may name a part, as in "Red Line".
    const trims = generation.subModels.filter((trim) => !/[ -]/.test(trim));
    const name = [make, model, engine, ...trims].join(' ');
    return [...toWords(name), ...toPlainWords(name)];
  }),
]);

const isAboutPart = (word: string) =>
  !ignoredWords.has(word) && !/\d/.test(word) && (isPartWord(word) || !vehicleWords.has(word));

/**
 * Finds parts by their number, or by all words of the search, or by those words that name a part. Last, a text such
 * as "pads and rotors" is split into several searches.
 */
export const findParts = (products: readonly Product[], text: string): Product[] => {
  const page = landingPageOf(text);
  if (page) return products.filter(({ shelf }) => page.shelves.includes(shelf.name));
  const numbered = filterByNumber(products, toNumber(text));
  if (numbered.length > 0) return numbered;
  const words = toSearchWords(text);
  const exact = filterByWords(products, words);
  if (exact.length > 0) return exact;
  const byPartWords = filterByWords(products, words.filter(isAboutPart), true);
  if (byPartWords.length > 0) return byPartWords;
  const searches = text
    .split(/\b(?:and|with)\b|[&+,]/)
    .filter((one) => one !== text && toSearchWords(one).some(isPartWord));
  return [...new Set(searches.flatMap((one) => findParts(products, one)))];
};
