/*
 * Connects the catalogue's addresses to the modules that build the replies. A handler reads the
 * query or the SKUs in the path, finds the category or products, and gets the chosen vehicle and
 * store from the request context. Shelf and brand pages both go through listFor, which narrows the
 * products to the vehicle before productList filters, sorts and pages them. The menu, category,
 * shelf and brand routes answer 404 for something unknown, while the SKU routes leave unknown
 * parts out.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { chosenStore, chosenVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { findCategory, toPath, topCategories, type Category } from '../world/catalogue/categories';
import { findProduct } from '../world/catalogue/products';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import type { Product } from '../world/types';
import { childrenFor, pageTypeOf, popularShelves } from './categoryLevels';
import { availableQuantity } from './fulfillmentOptions';
import { pageTypeReply } from './pageType';
import { productPictures } from './pictureAddresses';
import { productFinder } from './productFinder';
import { productList, fittingProducts } from './productList';
import { relatedParts, toRelatedPart } from './relatedParts';
import { dealInfo, skuRecord } from './skuRecord';

const discovery = '/external/product-discovery/browse-search/v1';

const toLevel = (category: Category) => ({
  level: pageTypeOf(category),
  taxonomyId: category.id,
  displayName: category.name,
  canonicalPath: category.path,
  taxonomyPath: category.path,
});

/**
 * Has the same content as toLevel, but the reply names the level "pageType" and the id
 * "documentId".
 */
const toPopular = (category: Category) => ({
  pageType: pageTypeOf(category),
  documentId: category.id,
  displayName: category.name,
  canonicalPath: category.path,
  taxonomyPath: category.path,
});

const refuseUnknown = (c: Context) =>
  refuse(c, 404, { key: 'categoryNotFound', message: 'We could not find this category.' });

/**
 * Query values arrive as text, so "2" is converted to 2, and a missing page number becomes 1.
 * Zero, fractions and words make parse throw. The minimum of 1 matters because selectProducts
 * computes its first index as (pageNumber - 1) * recordsPerPage, which must not be negative.
 */
const listQuery = z.object({
  pageNumber: z.coerce.number().int().min(1).default(1),
  vehicleId: z.string().optional(),
  storeId: z.string().optional(),
  sort: z.string().optional(),
  filters: z.string().optional(),
});

/** One page of a list of these products, by the parameters of the query. */
const listFor = (c: Context<RetailerEnv>, name: string, path: string, products: readonly Product[]) => {
  // The schema drops parameters that it doesn't list, so the spread below carries only the page
  // number, sort and filters. The path comes from the caller, as the filter links are built on it.
  const { vehicleId, storeId, ...query } = listQuery.parse(c.req.query());
  const vehicle = chosenVehicle(c, vehicleId);
  const store = chosenStore(c, storeId);
  const request = { ...query, path, vehicle, store };
  return productList(name, fittingProducts(products, vehicle), c.var.state.world, request, c.var.origins);
};

/**
 * An unknown SKU gives an empty array, which flatMap removes. Repeated SKUs stay repeated, and
 * spaces around the commas don't matter.
 */
const findProducts = (skus: string) =>
  skus.split(',').flatMap((sku) => findProduct(decodeURIComponent(sku).trim()) ?? []);

/** The records are in the order of the request, because the app joins some lists by position. */
const sendSkuRecords = (c: Context<RetailerEnv>) =>
  c.json(
    findProducts(c.req.param('skus')!).map((product) =>
      skuRecord(product, c.var.state.world, chosenStore(c), chosenVehicle(c)),
    ),
  );

/** Categories, shelves, and the prices and stock of parts. */
export const catalogueRoutes = new Hono<RetailerEnv>()
  .get(`${discovery}/page-types`, (c) => {
    // For a page outside the catalogue this is undefined, and JSON leaves the key out, so the
    // reply is an empty object.
    const pageTypeResult = pageTypeReply(c.req.query('canonicalPath'));
    return c.json({ pageTypeResult });
  })

  .get(`${discovery}/navigation-menus`, (c) => {
    const { taxonomyPath, vehicleId } = c.req.query();
    // Only a missing parameter asks for the top level. An empty one is looked up like any other
    // path.
    if (taxonomyPath === undefined) return c.json({ categories: topCategories.map(toLevel) });
    const category = findCategory(taxonomyPath);
    if (!category) return refuseUnknown(c);
    const children = childrenFor(category, c.var.state.world, chosenVehicle(c, vehicleId));
    return c.json({
      categories: [
        {
          ...toLevel(category),
          childCategories: children.map(toLevel),
          popularCategories: popularShelves(children).map(toPopular),
        },
      ],
    });
  })

  // The page that a search for a whole category opens.
  .get(`${discovery}/categories`, (c) => {
    const { canonicalPath = '', vehicleId } = c.req.query();
    const category = findCategory(canonicalPath);
    if (!category) return refuseUnknown(c);
    const children = childrenFor(category, c.var.state.world, chosenVehicle(c, vehicleId));
    // A child with a part type is itself a shelf. Any other child is replaced by its own children,
    // so the list goes exactly one level further down.
    const shelves = children.flatMap((child) => (child.partType ? child : child.children));
    return c.json({
      categoryResults: {
        popularParts: shelves.map(({ id, name, path }) => ({
          displayName: name,
          taxonomyId: id,
          canonicalPath: path,
        })),
      },
    });
  })

  .get('/ecomm/b2c/v2/browse/top-nav', (c) =>
    c.json({
      contentBlockList: {
        topNavPageBody: [
          {
            name: 'Most Popular',
            shopByPagePopularParts: popularShelves(topCategories)
              .slice(0, 12)
              .map(({ name, path }) => ({ text: name, link: path, name })),
          },
        ],
      },
    }),
  )

  .get('/ecomm/b2c/v2/browse/category-products', (c) => {
    const category = findCategory(c.req.query('seourl') ?? '');
    // An unknown address isn't refused here: it leaves the finder undefined, just like a shelf
    // without a box, and gives empty contents.
    const finder = category && productFinder(category, chosenVehicle(c), c.var.origins);
    // Most shelves have no such box. Then the inner list is missing.
    return c.json({
      contents: finder
        ? { contents: [{ shelfPageBody: [{ name: 'Product Finder', contents: [finder] }] }] }
        : {},
    });
  })

  .get(`${discovery}/product-shelves`, (c) => {
    const { canonicalPath = '', botEnabledFacetPath = '', searchedKeyword = '' } = c.req.query();
    const shelf = findCategory(canonicalPath);
    // Only a category with a part type holds products directly. A higher category is therefore
    // refused like an unknown one.
    if (!shelf?.partType) return refuseUnknown(c);
    // "/b/some-brand/more" gives "some-brand", which is compared with the brand's name in path
    // form. Without such a path there is no brand, and the check below lets every brand pass.
    const brand = /^\/b\/([^/]+)/.exec(botEnabledFacetPath)?.[1];
    // Title and keyword are both compared in lower case. The keyword must occur in the title as
    // one piece, and an empty one matches every title.
    const words = searchedKeyword.toLowerCase();
    const products = c.var.state.world.products.filter(
      (product) =>
        product.shelf === shelf &&
        (!brand || toPath(product.brand) === brand) &&
        product.title.toLowerCase().includes(words),
    );
    return c.json({ productShelfResults: listFor(c, shelf.name, shelf.path, products) });
  })

  .get(`${discovery}/brand-shelves`, (c) => {
    // "/brands/some-brand/" first loses its last slash and then its prefix, which leaves
    // "some-brand". The form without the slash also becomes the base of the filter links.
    const seoUrl = (c.req.query('seoUrl') ?? '').replace(/\/$/, '');
    const brand = seoUrl.replace(/^\/brands\//, '');
    const products = c.var.state.world.products.filter((product) => toPath(product.brand) === brand);
    // This also guarantees the first product that the next line reads for the brand's display
    // name. It comes before the vehicle is considered, so a known brand with no fitting parts
    // gives an empty list and not a 404.
    if (products.length === 0) return refuseUnknown(c);
    return c.json({ brandShelfResults: listFor(c, products[0]!.brand, seoUrl, products) });
  })

  .get('/ecomm/b2c/browse/v3/skus/price-availability/:skus{.*}', sendSkuRecords)
  .get('/ecomm/b2c/:version{v2|v3}/browse/sku/details/:skus{.*}', sendSkuRecords)

  // The parts that the cart recommends.
  .get('/ecomm/b2c/browse/v2/sku/availability/:skus{.*}', (c) =>
    c.json(
      findProducts(c.req.param('skus')).map((product) => {
        // Without a store there is no same day option at all, and availableQuantity then gives 0.
        // Pickup is also 0 in that case, while next day and home delivery still report their own
        // stock.
        const quantity = (type: DeliveryType) => availableQuantity(product, chosenStore(c), type);
        return {
          skuId: product.sku,
          attributesInfoVO: {
            productId: product.productId,
            productImage: productPictures(product, c.var.origins)[0],
            productTitle: product.title,
            productURL: product.path,
            productRepositoryId: product.productId,
            originalPartTypeId: product.shelf.id,
            brandName: product.brand,
          },
          availabilityInfoVO: {
            bopusQuantity: quantity(deliveryTypes.pickup),
            nddQuantity: quantity(deliveryTypes.nextDay),
            sddQuantity: quantity(deliveryTypes.sameDay),
            sthQuantity: quantity(deliveryTypes.home),
          },
        };
      }),
    ),
  )

  .get('/ecomm/b2c/browse/v3/deal/details/:skus{.*}', (c) =>
    c.json(
      findProducts(c.req.param('skus')).map((product) => ({
        skuId: product.sku,
        skuDealsInfo: dealInfo(product, c.var.state.world, chosenStore(c), chosenVehicle(c)),
        skuRebatesInfo: {},
      })),
    ),
  )

  .get('/ecomm/b2c/:version{v1|v2}/browse/affinity/related-parts', (c) => {
    const { productId = '', vehicleId } = c.req.query();
    const vehicle = chosenVehicle(c, vehicleId);
    // Related parts are chosen by a sure fit, which can't be judged without a vehicle, so the list
    // is then empty.
    const parts = vehicle ? relatedParts(c.var.state.world, productId, vehicle) : [];
    return c.json({ affinityRelatedProducts: parts.map((part) => toRelatedPart(part, c.var.origins)) });
  });
