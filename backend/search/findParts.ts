import { shelves } from '../world/catalogue/categories';
import type { Product } from '../world/types';
import { vehicles } from '../world/vehicles/vehicles';
import { landingPageOf } from './redirects';
import { correct } from './typos';
import { toNumber, toPlainWords, toSearch, toWords } from './words';

const haystacks = new WeakMap<Product, string>();

const haystackOf = (product: Product) => {
  const known = haystacks.get(product);
  if (known) return known;
  const { title, shelf, partNumber, sku } = product;
  const words = toWords(`${title} ${shelf.name} ${partNumber} ${sku}`);
  const joined = words.map((word, index) => word + (words[index + 1] ?? ''));
  const text = ` ${[...words, ...joined].join(' ')}`;
  haystacks.set(product, text);
  return text;
};

const partWords = [...new Set(shelves.flatMap(({ name }) => toWords(name)))].filter(
  (word) => word.length > 2 && word !== 'car',
);

/** "Start" is enough for a starter, but "se" for nothing. */
const isPartWord = (typed: string) =>
  partWords.some((word) => word === typed || (typed.length > 4 && word.startsWith(typed)));

/** Words may go on, but "2015" and "1500" name a vehicle, and aren't how some SKU begins. */
const isShortNumber = (word: string) => /^\d{1,4}$/.test(word);

/** What isn't on the right is good for the left. Only the rear has to be named: few parts go there. */
const otherPlaces = new Map([
  ['front', 'Rear'],
  ['left', 'Right'],
  ['right', 'Left'],
]);

const has = (product: Product) => (word: string) => {
  const otherPlace = otherPlaces.get(word);
  if (product.fits && otherPlace) return !product.position?.includes(otherPlace);
  const haystack = haystackOf(product);
  return (
    haystack.includes(` ${word}`) && (!isShortNumber(word) || new RegExp(` ${word}(?!\\d)`).test(haystack))
  );
};

const withAll = (products: readonly Product[], words: string[]) =>
  words.length > 0 ? products.filter((product) => words.every(has(product))) : [];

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
  const meant = withAll(products, words.filter(isAboutPart).map(correct));
  if (meant.length > 0) return meant;
  const several = text
    .split(/\b(?:and|with)\b|[&+,]/)
    .filter((one) => one !== text && toSearch(one).some(isPartWord));
  return [...new Set(several.flatMap((one) => findParts(products, one)))];
};
