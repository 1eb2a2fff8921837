import type { Origins } from '../server/origins';
import { fitmentOf } from '../world/catalogue/fitment';
import { ratingOf } from '../world/catalogue/ratings';
import { DAY_MS, formatDate } from '../world/days';
import type { Product, Store, Vehicle, World } from '../world/types';
import { currentPrice, facetsOf, matchesFilters, readFilters, type Facet } from './facets';
import { fittingEngines, fitmentReplies, notesOf } from './fitmentReplies';
import { productPictures } from './pictureAddresses';

export const recordsPerPage = 12;

/** What a list contains, and how the customer filters and sorts it. */
export interface ListRequest {
  /** The address of the list without filters. */
  path: string;
  pageNumber: number;
  sort?: string;
  filters?: string;
  /** The name of the query parameter for the filters. */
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

/** The products that fit the vehicle or any vehicle. Without a vehicle, all products. */
export const fittingProducts = (products: readonly Product[], vehicle?: Vehicle) =>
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
  const otherFacets = all.filter((one) => one !== facet);
  // The count of a value ignores the other values of its own facet.
  const matchingOtherFacets = products.filter((product) => matchesFilters(product, otherFacets, chosen));
  return {
    facetDisplayName: facet.name,
    isOneClickFilter: facet.isOneClick ?? false,
    facetValues: facet.values
      .map(({ name, matches }) => {
        const isChosen = chosen.has(name);
        const nextChosen = isChosen ? [...chosen].filter((one) => one !== name) : [...chosen, name];
        return {
          facetValueDisplayName: name,
          selectedFlag: isChosen,
          seoUrl: withFilters(request, nextChosen),
          itemCount: matchingOtherFacets.filter(matches).length,
        };
      })
      .filter(({ itemCount, selectedFlag }) => itemCount > 0 || selectedFlag),
  };
};

/** Extra reward dollars, from last week to next week. */
export const bonusReward = ({ bonusReward: amount }: Product) =>
  amount > 0
    ? {
        bonusRewardEligible: true,
        bonusRewardAmount: amount,
        bonusRewardStartDate: formatDate(new Date(Date.now() - 7 * DAY_MS)),
        bonusRewardEndDate: formatDate(new Date(Date.now() + 7 * DAY_MS)),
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
  applicationQuestions: fittingEngines(product, vehicle),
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

/**
 * A part for any vehicle, such as a tool, is "Non-App": the app then doesn't ask for a vehicle and says nothing about
 * fitment.
 */
export const recordTypeOf = ({ fits }: Product) => (fits ? 'App' : 'Non-App');

/** The products of one page of a list, before they are converted to one reply or another. */
export const selectProducts = (products: Product[], world: World, request: ListRequest) => {
  const facets = facetsOf(products, world, request.store);
  const chosen = readFilters(request.filters ?? '', facets);
  const passing = products.filter((product) => matchesFilters(product, facets, chosen));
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

/** One page of a shelf, with its filters. */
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
