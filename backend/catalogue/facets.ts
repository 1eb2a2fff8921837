import { detailsOf } from '../world/catalogue/productDetails';
import { ratingOf } from '../world/catalogue/ratings';
import { sellableStock } from '../world/catalogue/stock';
import type { Product, Store, World } from '../world/types';

/** A group of filters, such as "Brand" with its values. */
export interface Facet {
  name: string;
  values: FacetValue[];
  /** Also shown as a button above the list. */
  isOneClick?: true;
}

export interface FacetValue {
  /** Also its id, so it must be unique in a list. */
  name: string;
  matches: (product: Product) => boolean;
}

export const currentPrice = ({ price, salePrice }: Product) => salePrice ?? price;

const prices: FacetValue[] = [
  ['Under $25', 0, 25],
  ['$25 to $50', 25, 50],
  ['$50 to $100', 50, 100],
  ['$100 to $200', 100, 200],
  ['Over $200', 200, Infinity],
].map(([name, from, to]) => ({
  name: String(name),
  matches: (product) => currentPrice(product) >= Number(from) && currentPrice(product) < Number(to),
}));

/** Compares the average that the customer sees, which is rounded to a tenth. */
const ratings = (world: World): FacetValue[] =>
  [4, 3, 2, 1].map((stars) => ({
    name: stars === 1 ? '1 Star' : `${stars} Stars`,
    matches: ({ sku }) => Number(ratingOf(world, sku).average.toFixed(1)) >= stars,
  }));

const distinct = (texts: (string | undefined)[]) => [...new Set(texts)].filter((text) => text !== undefined);

const specificationsOf = new WeakMap<Product, Map<string, string>>();
const specification = (product: Product, name: string) => {
  let specifications = specificationsOf.get(product);
  if (!specifications) {
    specifications = new Map(detailsOf(product).specifications.map((one) => [one.name, one.value]));
    specificationsOf.set(product, specifications);
  }
  return specifications.get(name);
};

/** A value such as "5" or "Yes" needs the name of its specification. */
const nameValue = (specificationName: string, value: string) => {
  if (value === 'Yes') return specificationName;
  return /^\d+$/.test(value) ? `${value} ${specificationName}` : value;
};

/** The specifications with a few possible values, such as the material. */
const specificationFacets = (products: Product[]): Facet[] => {
  const partTypes = new Set(products.map(({ shelf }) => shelf.partType));
  if (partTypes.size !== 1) return [];
  return Object.entries([...partTypes][0]!.specifications)
    .filter(([, values]) => typeof values === 'string' && values.includes(' | '))
    .map(([name, values]) => ({
      name,
      values: String(values)
        .split(' | ')
        .filter((value) => value !== 'No')
        .map((value) => ({
          name: nameValue(name, value),
          matches: (product) => specification(product, name) === value,
        })),
    }));
};

/** All filters that a list offers. */
export const facetsOf = (products: Product[], world: World, store?: Store): Facet[] => [
  {
    name: 'Brand',
    values: distinct(products.map(({ brand }) => brand))
      .sort()
      .map((brand) => ({ name: brand, matches: (product) => product.brand === brand })),
  },
  { name: 'Price', values: prices },
  { name: 'Rating', values: ratings(world) },
  {
    name: 'Position',
    values: distinct(products.map(({ position }) => position)).map((position) => ({
      name: position,
      matches: (product) => product.position === position,
    })),
  },
  ...specificationFacets(products),
  {
    name: 'Savings',
    isOneClick: true,
    values: [{ name: 'On Sale', matches: ({ salePrice }) => salePrice !== undefined }],
  },
  ...(store
    ? [
        {
          name: 'Availability',
          isOneClick: true as const,
          values: [
            { name: 'In Stock at My Store', matches: (one: Product) => sellableStock(one, store) > 0 },
          ],
        },
      ]
    : []),
];

/** Reads filters such as "Granite Stop-Semi-Metallic". Names may contain hyphens, so the longest match wins. */
export const readFilters = (text: string, facets: Facet[]) => {
  const names = facets
    .flatMap(({ values }) => values.map(({ name }) => name))
    .sort((one, other) => other.length - one.length);
  const found = new Set<string>();
  for (let rest = text; rest;) {
    const name = names.find((one) => rest === one || rest.startsWith(`${one}-`));
    if (name) found.add(name);
    // An unknown name is skipped, up to the next hyphen.
    rest = name ? rest.slice(name.length + 1) : rest.replace(/^[^-]*-?/, '');
  }
  return found;
};

/** Within a facet, one of the chosen values is enough. All facets must match. */
export const matchesFilters = (product: Product, facets: Facet[], chosen: Set<string>) =>
  facets.every(({ values }) => {
    const chosenValues = values.filter(({ name }) => chosen.has(name));
    return chosenValues.length === 0 || chosenValues.some(({ matches }) => matches(product));
  });
