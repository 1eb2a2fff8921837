import type { Origins } from '../server/origins';
import { fitmentOf } from '../world/catalogue/fitment';
import { ratingOf } from '../world/catalogue/ratings';
import { DAY_MS, writeDate } from '../world/days';
import type { Product, Store, Vehicle, World } from '../world/types';
import { currentPrice, facetsOf, passes, readFilters, type Facet } from './facets';
import { applicationOf, fitmentReplies, notesOf } from './fitmentReplies';
import { productPictures } from './pictureAddresses';

export const recordsPerPage = 12;

/** What a list is made for, and how the customer wants to see it. */
export interface ListRequest {
  /** The address of the list itself. Its filters are added to it. */
  path: string;
  pageNumber: number;
  sort?: string;
  filters?: string;
  /** The name that the filters have in an address. */
  filterKey?: 'filters' | 'facet';
  vehicle?: Vehicle;
  store?: Store;
}

type Order = (one: Product, other: Product) => number;

const orders = (world: World): Record<string, Order> => ({
  'price-asc': (one, other) => currentPrice(one) - currentPrice(other),
  'price-desc': (one, other) => currentPrice(other) - currentPrice(one),
  'recently-added-desc': (one, other) => one.age - other.age,
  'customer-rating-desc': (one, other) =>
    ratingOf(world, other.sku).average - ratingOf(world, one.sku).average,
  'best-seller-asc': (one, other) => Number(other.isBestSeller) - Number(one.isBestSeller),
});

/** With a vehicle, a shelf has what fits it and what fits every car; without one, everything. */
export const suitable = (products: readonly Product[], vehicle?: Vehicle) =>
  vehicle ? products.filter((product) => fitmentOf(product, vehicle) !== 'does not fit') : [...products];

const withFilters = ({ path, filterKey = 'filters' }: ListRequest, chosen: Iterable<string>) => {
  const filters = [...chosen].join('-');
  return filters ? `${path}?${filterKey}=${encodeURIComponent(filters)}` : path;
};

const toFacetReply = (
  facet: Facet,
  all: Facet[],
  products: Product[],
  chosen: Set<string>,
  request: ListRequest,
) => {
  const others = all.filter((one) => one !== facet);
  // How many there would be with this value, whatever else is chosen in its own facet.
  const counted = products.filter((product) => passes(product, others, chosen));
  return {
    facetDisplayName: facet.name,
    isOneClickFilter: facet.isOneClick ?? false,
    facetValues: facet.values
      .map(({ name, holds }) => {
        const isChosen = chosen.has(name);
        const after = isChosen ? [...chosen].filter((one) => one !== name) : [...chosen, name];
        return {
          facetValueDisplayName: name,
          selectedFlag: isChosen,
          seoUrl: withFilters(request, after),
          itemCount: counted.filter(holds).length,
        };
      })
      .filter(({ itemCount, selectedFlag }) => itemCount > 0 || selectedFlag),
  };
};

/** Reward dollars on top, from last week to the next. */
export const bonusReward = ({ bonusReward: amount }: Product) =>
  amount > 0
    ? {
        bonusRewardEligible: true,
        bonusRewardAmount: amount,
        bonusRewardStartDate: writeDate(new Date(Date.now() - 7 * DAY_MS)),
        bonusRewardEndDate: writeDate(new Date(Date.now() + 7 * DAY_MS)),
        bonusRewardCopy: `Earn a $${amount} bonus reward`,
        bonusRewardLegal: 'For rewards members, one bonus a purchase. It is added within two days.',
        bonusRewardLimit: '1',
      }
    : { bonusRewardEligible: false };

const toRecord = (product: Product, vehicle: Vehicle | undefined, origins: Origins) => ({
  itemId: product.sku,
  itemDescription: product.title,
  partNumber: product.partNumber,
  quickNote: notesOf(product, vehicle).join(' '),
  ...fitmentReplies(product, vehicle).shelf,
  applicationQuestions: applicationOf(product, vehicle),
  itemImageUrl: productPictures(product, origins)[0],
  itemLocation: product.position,
  productDetailsPageUrl: product.path,
  eCommerceProductId: product.productId,
  originalPartTypeId: product.shelf.id,
  recordType: recordTypeOf(product),
  brandName: product.brand,
  bestSeller: product.isBestSeller,
  sponsoredProductFlag: false,
  configurableSkuFlag: product.shelf.partType.isMadeToOrder ?? false,
  ...bonusReward(product),
});

/** Nobody is asked, or told, whether a tool or a seat cover fits: any car will do. */
export const recordTypeOf = ({ fits }: Product) => (fits ? 'App' : 'Non-App');

/** The products that a list shows, before they are put into the words of one reply or another. */
export const selectProducts = (products: Product[], world: World, request: ListRequest) => {
  const facets = facetsOf(products, world, request.store);
  const chosen = readFilters(request.filters ?? '', facets);
  const passing = products.filter((product) => passes(product, facets, chosen));
  const order = orders(world)[request.sort ?? ''];
  if (order) passing.sort(order);
  const first = (request.pageNumber - 1) * recordsPerPage;
  const replies = facets
    .map((facet) => toFacetReply(facet, facets, products, chosen, request))
    .filter(({ facetValues }) => facetValues.length > 0);
  return {
    count: passing.length,
    page: passing.slice(first, first + recordsPerPage),
    facets: replies,
    quickFilters: replies.filter(({ isOneClickFilter }) => isOneClickFilter),
  };
};

/** One page of a shelf, with all that it can be narrowed by. */
export const productList = (
  pageDisplayName: string,
  products: Product[],
  world: World,
  request: ListRequest,
  origins: Origins,
) => {
  const { count, page, facets, quickFilters } = selectProducts(products, world, request);
  return {
    pageDisplayName,
    totalNumberOfRecords: count,
    skuRecords: page.map((product) => toRecord(product, request.vehicle, origins)),
    facets,
    quickFilters,
  };
};
