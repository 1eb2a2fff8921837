import { suitable } from '../catalogue/productList';
import { brands } from '../world/catalogue/brands';
import { allCategories, shelves, toPath, type Category, type Shelf } from '../world/catalogue/categories';
import { fitmentOf } from '../world/catalogue/fitment';
import { findByUpc, findProduct } from '../world/catalogue/products';
import type { Product, Vehicle, World } from '../world/types';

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

/** Numbers are written with dashes and blanks, or without. */
const toNumber = (text: string) => text.toLowerCase().replace(/[\s./-]/g, '');
const FEWEST_DIGITS = 4;

const haystacks = new WeakMap<Product, string>();
const haystackOf = (product: Product) => {
  const known = haystacks.get(product);
  if (known) return known;
  const { title, shelf, partNumber, sku } = product;
  const text = ` ${toWords(`${title} ${shelf.name} ${partNumber} ${sku}`).join(' ')}`;
  haystacks.set(product, text);
  return text;
};

/** The number that the maker of the vehicle gave the part which this one replaces. */
const oemNumberOf = ({ fits, sku }: Product) => (fits ? `${sku.slice(0, 5)}-${sku.slice(5)}` : undefined);

/** Words that have a page of their own on the web site. The app gets the parts that the page is about. */
const landingPages = new Map([
  ['oil change', { path: '/lp/oil-change', shelves: ['Motor Oil', 'Oil Filters'] }],
]);
const landingPageOf = (text: string) => landingPages.get(toWords(text).join(' '));

const ranks = ['fits', 'needs an engine', 'universal', 'needs a vehicle', 'does not fit'] as const;

const partWords = new Set(shelves.flatMap(({ name }) => toWords(name)).filter((word) => word.length > 3));

/**
 * All that has every word, what fits first. Of a trouble, such as "brakes squeak", the part's name is enough. What
 * doesn't fit is only there when nothing else is, as on a shelf.
 */
export const search = ({ products }: World, text: string, vehicle?: Vehicle) => {
  const page = landingPageOf(text);
  const words = toWords(text);
  const number = toNumber(text);
  const isNumber = /\d/.test(number) && number.length >= FEWEST_DIGITS;
  const has = (product: Product) => (word: string) => haystackOf(product).includes(` ${word}`);
  const exact = products.filter((product) =>
    page
      ? page.shelves.includes(product.shelf.name)
      : (words.length > 0 && words.every(has(product))) ||
        (isNumber && toNumber(product.partNumber).startsWith(number)),
  );
  const found =
    exact.length > 0
      ? exact
      : products.filter((product) => words.some((word) => partWords.has(word) && has(product)(word)));
  const fitting = suitable(found, vehicle);
  const shown = fitting.length > 0 ? fitting : found;
  const rank = new Map(shown.map((product) => [product, ranks.indexOf(fitmentOf(product, vehicle))]));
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

/** What people search for most, or how a term that is being typed may go on. */
export const suggest = (text: string) => {
  const words = toWords(text);
  if (words.length === 0) return popular(shelves).slice(0, 8);
  const terms = [...shelves, ...brands].map(({ name }) => name);
  return terms
    .filter((name) => {
      const own = toWords(name);
      return words.every((word) => own.some((one) => one.startsWith(word)));
    })
    .slice(0, 8);
};
