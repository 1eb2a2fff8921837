import { brands } from '../world/catalogue/brands';
import { allCategories, toPath } from '../world/catalogue/categories';
import { findByUpc, findProduct } from '../world/catalogue/products';
import type { Product, World } from '../world/types';
import { toNumber, toWords } from './words';

const oilChange = { path: '/lp/oil-change', shelves: ['Motor Oil', 'Oil Filters'] };

/** Search texts that open a page of their own on the web site. The app instead gets the parts for that topic. */
const landingPages = new Map([
  ['oil change', oilChange],
  ['oil and filter', oilChange],
]);

export const landingPageOf = (text: string) => landingPages.get(toWords(text).join(' '));

interface Redirect {
  redirectUrl: string;
  redirectPageType?: string;
  oemPartNumber?: string;
}

/** The vehicle maker's number of the original part that this one replaces. */
const oemNumberOf = ({ fits, sku }: Product) => (fits ? `${sku.slice(0, 5)}-${sku.slice(5)}` : undefined);

const sameWords = (name: string, text: string) => toWords(name).join(' ') === toWords(text).join(' ');

/** The page that a search opens, if it can only mean one thing: a part number, a category and so on. */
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
