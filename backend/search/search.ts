import { suitable } from '../catalogue/productList';
import { brands } from '../world/catalogue/brands';
import { allCategories, shelves, toPath, type Category, type Shelf } from '../world/catalogue/categories';
import { fitmentOf } from '../world/catalogue/fitment';
import { findByUpc, findProduct } from '../world/catalogue/products';
import type { Product, Vehicle, World } from '../world/types';
import { vehicles } from '../world/vehicles/vehicles';

const toOne = (word: string) =>
  word
    .replace(/ies$/, 'y')
    .replace(/(?<=ch|sh|ss|x)es$/, '')
    .replace(/(?<=[^s])s$/, '');

/** "Batteries " and "battery" find the same. */
const toWords = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z\d]+/)
    .filter(Boolean)
    .map(toOne);

/** What people call a thing that stands on the shelf under another name. */
const otherNames = Object.entries({
  'car oil': 'motor oil',
  'engine oil': 'motor oil',
  'motor oil filter': 'oil filter',
  'transmission oil': 'transmission fluid',
  atf: 'transmission fluid',
  'wiper fluid': 'washer fluid',
  'windshield fluid': 'washer fluid',
  'low beam': 'headlight',
  'head light': 'headlight',
  headlite: 'headlight',
  headlamp: 'headlight',
  'anti freeze': 'antifreeze',
  break: 'brake',
  'disc brake pad': 'brake pad',
  disc: 'rotor',
  bearing: 'hub',
  'hub assembly': 'hub',
  'strut assembly': 'strut',
  'battery charger': 'battery maintainer', // there is none, and it isn't about the battery of a Charger
  'jump box': 'jump starter',
  'tow hitch': 'trailer hitch',
  'phone holder': 'phone mount',
  'starter motor': 'starter',
  'turn over': 'start',
  'drive belt': 'serpentine belt',
  'fan belt': 'serpentine belt',
  'coil pack': 'ignition coil',
  'o2 sensor': 'oxygen sensor',
  'lambda sensor': 'oxygen sensor',
  'pollen filter': 'cabin filter',
  'ac filter': 'cabin filter',
  'a c filter': 'cabin filter',
  'car mat': 'floor mat',
  'shock absorber': 'shock',
  'check engine light': 'code reader',
  obd: 'code reader',
  obd2: 'code reader',
  scanner: 'code reader',
  inch: 'in',
  'driver side': 'left',
  'passenger side': 'right',
  'front rear': '',
  'left right': '',
  'wind shield': '',
  windsheild: '',
  windshield: '',
  windscreen: '',
});
const fillers = new Set(['a', 'an', 'and', 'for', 'my', 'of', 'the', 'with']);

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

/** What a search is about. A dash joins: "H-11" is no "H" and "11", and every part is known by joined words too. */
const toSearch = (text: string) => {
  const words = toWords(text.replace(/['’-]/g, '')).filter((word) => !fillers.has(word));
  const named = otherNames.reduce(
    (all, [name, shelfName]) => all.replace(` ${name} `, ` ${shelfName} `),
    ` ${words.join(' ')} `,
  );
  return named.split(' ').filter(Boolean);
};

/** Numbers are written with dashes and blanks, or without, and copied with what stands before them. */
const toNumber = (text: string) =>
  text.toLowerCase().replace(/\b(?:part|sku|item)\b(?: no\b| number\b)?|[\s#:./-]/g, '');
const FEWEST_DIGITS = 4;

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

/** The number that the maker of the vehicle gave the part which this one replaces. */
const oemNumberOf = ({ fits, sku }: Product) => (fits ? `${sku.slice(0, 5)}-${sku.slice(5)}` : undefined);

const oilChange = { path: '/lp/oil-change', shelves: ['Motor Oil', 'Oil Filters'] };

/** Words that have a page of their own on the web site. The app gets the parts that the page is about. */
const landingPages = new Map([
  ['oil change', oilChange],
  ['oil and filter', oilChange],
]);
const landingPageOf = (text: string) => landingPages.get(toWords(text).join(' '));

const ranks = ['fits', 'needs an engine', 'universal', 'needs a vehicle', 'does not fit'] as const;

const partWords = [...new Set(shelves.flatMap(({ name }) => toWords(name)))].filter(
  (word) => word.length > 2 && word !== 'car',
);
/** "Start" is enough for a starter, but "se" for nothing. */
const isPartWord = (typed: string) =>
  partWords.some((word) => word === typed || (typed.length > 4 && word.startsWith(typed)));
const knownWords = new Set(
  shelves
    .flatMap(({ name, partType }) =>
      toWords([name, ...partType.lines, ...(partType.positions ?? [])].join(' ')),
    )
    .filter((word) => word.length > 3),
);

const sorted = (word: string) => Array.from(word).sort().join('');

/** A letter too many, too few or wrong, in long words two side by side, or all of them in another order. */
const isTypoOf = (typed: string, word: string) => {
  const longest = Math.max(typed.length, word.length);
  const shortest = Math.min(typed.length, word.length);
  if (typed[0] !== word[0] || longest - shortest > 2) return false;
  let start = 0;
  while (start < shortest && typed[start] === word[start]) start++;
  let end = 0;
  while (end < shortest - start && typed.at(-1 - end) === word.at(-1 - end)) end++;
  return longest - start - end <= (shortest > 6 ? 2 : 1) || sorted(typed) === sorted(word);
};

const correct = (typed: string) =>
  typed.length < 4 || /\d/.test(typed) || knownWords.has(typed)
    ? typed
    : ([...knownWords].find((word) => isTypoOf(typed, word)) ?? typed);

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
    return [...toWords(name), ...toWords(name.replaceAll('-', ''))];
  }),
]);
const isAboutPart = (word: string) =>
  !asides.has(word) && !/\d/.test(word) && (isPartWord(word) || !vehicleWords.has(word));

const findAll = (products: readonly Product[], text: string): Product[] => {
  const page = landingPageOf(text);
  if (page) return products.filter(({ shelf }) => page.shelves.includes(shelf.name));
  const number = toNumber(text);
  const isNumber = /\d/.test(number) && number.length >= FEWEST_DIGITS;
  const numbered = products.filter(({ partNumber }) => isNumber && toNumber(partNumber).startsWith(number));
  if (numbered.length > 0) return numbered;
  const words = toSearch(text);
  const exact = withAll(products, words);
  if (exact.length > 0) return exact;
  const meant = withAll(products, words.filter(isAboutPart).map(correct));
  if (meant.length > 0) return meant;
  const several = text
    .split(/\b(?:and|with)\b|[&+,]/)
    .filter((one) => one !== text && toSearch(one).some(isPartWord));
  return [...new Set(several.flatMap((one) => findAll(products, one)))];
};

const toPlainWords = (name: string) => toWords(name.replaceAll('-', ''));
const plainModel = new Map(vehicles.map(({ model }) => [model, toPlainWords(model)]));

/** Whoever has chosen no vehicle may name one, as in "battery for 2016 civic". A "Sprinter 2500" is no Ram 2500. */
const namedVehicles = (text: string): (Vehicle | undefined)[] => {
  const words = new Set(toPlainWords(text));
  const ofModel = vehicles.filter(({ model }) => plainModel.get(model)!.every((word) => words.has(word)));
  const countWords = ({ make, model }: Vehicle) =>
    toPlainWords(`${make} ${model}`).filter((word) => words.has(word)).length;
  const most = Math.max(...ofModel.map(countWords));
  const meant = ofModel.filter((vehicle) => countWords(vehicle) === most);
  const ofYear = meant.filter(({ year }) => words.has(String(year)));
  if (ofYear.length > 0) return ofYear;
  return meant.length > 0 ? meant : [undefined];
};

/** What fits first. What doesn't fit is only there when nothing else is, as on a shelf. */
export const search = ({ products }: World, text: string, vehicle?: Vehicle) => {
  const found = findAll(products, text);
  const fitting = suitable(found, vehicle);
  const shown = fitting.length > 0 ? fitting : found;
  const shoppedFor = vehicle ? [vehicle] : namedVehicles(text);
  const rankOf = (product: Product) =>
    Math.min(...shoppedFor.map((one) => ranks.indexOf(fitmentOf(product, one))));
  const rank = new Map(shown.map((product) => [product, rankOf(product)]));
  return shown.sort((one, other) => rank.get(one)! - rank.get(other)!);
};

/** The shelves on which the found products stand. */
export const shelvesOf = (products: Product[]): Shelf[] => [...new Set(products.map(({ shelf }) => shelf))];

interface Redirect {
  redirectUrl: string;
  redirectPageType?: string;
  oemPartNumber?: string;
}

const sameWords = (name: string, text: string) => toWords(name).join(' ') === toWords(text).join(' ');

/** Where a search leads that can only mean one thing. */
export const redirectOf = ({ products }: World, text: string, isApp: boolean): Redirect | undefined => {
  const page = landingPageOf(text);
  if (page) return isApp ? undefined : { redirectUrl: page.path };
  const term = text.trim();
  const number = toNumber(text);
  const replaced = products.find((product) => oemNumberOf(product) === term);
  const product =
    replaced ??
    findProduct(number) ??
    findByUpc(number) ??
    products.find(({ partNumber }) => toNumber(partNumber) === number);
  if (product)
    return {
      redirectUrl: product.path,
      redirectPageType: 'ProductDetails',
      oemPartNumber: replaced && term,
    };
  const category = allCategories.find(({ name, partType }) => !partType && sameWords(name, text));
  return category && { redirectUrl: category.path };
};

export const brandShelfOf = (text: string) => {
  const brand = brands.find(({ name }) => sameWords(name, text));
  return brand && `/brands/${toPath(brand.name)}`;
};

const popular = (categories: readonly Category[]) =>
  categories.filter(({ partType }) => partType?.popular).map(({ name }) => name);

const terms = [...shelves, ...brands].map(({ name }) => ({ name, words: toWords(name) }));

/** The names in which most of the words begin one. */
const goingOn = (words: string[]) => {
  const counts = terms.map(
    ({ words: own }) => words.filter((word) => own.some((one) => one.startsWith(word))).length,
  );
  const most = Math.max(1, ...counts);
  return terms.filter((_, index) => counts[index] === most).map(({ name }) => name);
};

/** "Wipp" begins like a wiper. */
const correctStart = (typed: string) => {
  const meant = [...knownWords].find((word) => isTypoOf(typed, word.slice(0, typed.length)));
  return typed.length > 3 && meant ? meant : typed;
};

/** What people search for most, or how a term that is being typed may go on. */
export const suggest = (text: string) => {
  if (!text.trim()) return popular(shelves).slice(0, 8);
  const words = toSearch(text);
  const found = goingOn(words);
  return (found.length > 0 ? found : goingOn(words.map(correctStart))).slice(0, 8);
};
