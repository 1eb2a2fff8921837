/*
 * Answers searches for part types and for products, plus suggestions while typing, in the
 * differing formats of two services. Both check the body with the same schema and use the same
 * search, but the older one identifies a vehicle by its id and the newer one by a base vehicle. A
 * product search first looks for a redirect, then picks the vehicle, searches, and shapes the
 * results into a list with the part types found.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { fittingEngines, fitmentReplies, notesOf } from '../catalogue/fitmentReplies';
import { productPictures } from '../catalogue/pictureAddresses';
import { productList, recordTypeOf, selectProducts } from '../catalogue/productList';
import { baseVehicle, chosenBaseVehicle, chosenStore, chosenVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import type { Shelf } from '../world/catalogue/categories';
import type { Product, Vehicle } from '../world/types';
import { brandShelfOf, redirectOf } from './redirects';
import { search, shelvesOf } from './search';
import { suggest } from './suggest';

/**
 * Serves both services, which is why it accepts either way of naming a vehicle. Pages start at 1,
 * so the start of a slice can't become negative. A body that breaks these rules makes `parse`
 * throw.
 */
const searchBody = z.object({
  searchText: z.string(),
  pageNumber: z.number().int().min(1).default(1),
  recordsPerPage: z.number().int().min(1).default(12),
  vehicleId: z.string().optional(),
  baseVehicle: baseVehicle.optional(),
  storeId: z.union([z.string(), z.number()]).optional(),
  sort: z.object({ sortFieldName: z.string(), sortOrder: z.enum(['asc', 'desc']) }).optional(),
  facet: z.string().optional(),
  deviceType: z.string().optional(),
});
type SearchBody = z.infer<typeof searchBody>;

/**
 * Searches for products and pages through their shelves, so the total counts part types, not
 * products.
 */
const findShelves = (
  c: Context<RetailerEnv>,
  { searchText, pageNumber, recordsPerPage }: SearchBody,
  vehicle?: Vehicle,
) => {
  const found = shelvesOf(search(c.var.state.world, searchText, vehicle));
  // Page 3 with 12 records starts at index 24. Past the end the page is empty, but the total stays
  // the same.
  const first = (pageNumber - 1) * recordsPerPage;
  return { totalNumberOfRecords: found.length, page: found.slice(first, first + recordsPerPage) };
};

/** Both services redirect a search for a brand to the brand's page, but only in searches for part types. */
const partTypeRedirect = (c: Context<RetailerEnv>, { searchText, deviceType }: SearchBody) =>
  redirectOf(c.var.state.world, searchText, deviceType === 'app')?.redirectUrl ?? brandShelfOf(searchText);

/**
 * Translates the body into the request that productList and selectProducts take. The sort is
 * joined with a hyphen, so a field "price" with "asc" becomes "price-asc", and it stays undefined
 * if the body has none.
 */
const toListRequest = (c: Context<RetailerEnv>, body: SearchBody, vehicle?: Vehicle) => ({
  path: 'searchresults',
  pageNumber: body.pageNumber,
  sort: body.sort && `${body.sort.sortFieldName}-${body.sort.sortOrder}`,
  filters: body.facet,
  filterKey: 'facet' as const,
  vehicle,
  store: chosenStore(c, body.storeId),
});

/** A part type among the results, with a picture. */
const toVisualCategory = (shelf: Shelf, found: Product[], c: Context<RetailerEnv>) => ({
  documentId: shelf.id,
  productSeoUrl: shelf.path,
  taxonomyPath: shelf.path,
  productImageUrl: productPictures(
    found.find((product) => product.shelf === shelf)!,
    c.var.origins,
  )[0],
});

/** Search and suggestions of the older service. */
export const searchRoutes = new Hono<RetailerEnv>()
  .post('/external/product-discovery/browse-search/v1/part-types/search', async (c) => {
    const body = searchBody.parse(await c.req.json());
    // The search runs even if there is a redirect, because this reply carries both. JSON leaves
    // out redirectUrl when it is undefined.
    const { page, totalNumberOfRecords } = findShelves(c, body, chosenVehicle(c, body.vehicleId));
    return c.json({
      redirectUrl: partTypeRedirect(c, body),
      searchResults: {
        totalNumberOfRecords,
        skuRecords: page.map(({ id, name, path }) => ({
          partTypeName: name,
          documentId: id,
          productCanonicalUrl: path,
        })),
      },
    });
  })

  .post('/external/product-discovery/browse-search/v1/products/search', async (c) => {
    const body = searchBody.parse(await c.req.json());
    const { world } = c.var.state;
    // A redirect replaces the results here, so the reply has no searchResults then. "oil change"
    // sends a browser to /lp/oil-change, but with the device type "app" that topic gives no
    // redirect and the search goes on. Brand names aren't redirected in this route;
    // partTypeRedirect does that for part types.
    const redirect = redirectOf(world, body.searchText, body.deviceType === 'app');
    if (redirect) return c.json(redirect);
    const vehicle = chosenVehicle(c, body.vehicleId);
    // The same list feeds the products and the part types below. The part types come from the list
    // as found, before the facet in the request is applied, so choosing a facet doesn't remove any
    // of them.
    const found = search(world, body.searchText, vehicle);
    return c.json({
      searchResults: {
        ...productList(body.searchText, found, world, toListRequest(c, body, vehicle), c.var.origins),
        partTypeRecords: shelvesOf(found).map((shelf) => ({
          ...toVisualCategory(shelf, found, c),
          partTypeName: shelf.name,
          productCanonicalUrl: shelf.path,
        })),
      },
    });
  })

  .get('/external/product-discovery/autocomplete/v1/suggestions', (c) =>
    c.json({ generalSuggestions: suggest(c.req.query('searchTerm') ?? '') }),
  );

/** Search and suggestions of the newer service, the vehicle catalogue. */
export const acesSearchRoutes = new Hono<RetailerEnv>()
  .post('/sls/pd/product-navigation-search/v1/part-types/search', async (c) => {
    const body = searchBody.parse(await c.req.json());
    // The body may lack a base vehicle, in which case an empty object is passed on.
    const { page, totalNumberOfRecords } = findShelves(c, body, chosenBaseVehicle(c, body.baseVehicle ?? {}));
    return c.json({
      redirectUrl: partTypeRedirect(c, body),
      searchResults: {
        totalNumberOfRecords,
        partTypes: page.map(({ id, name, path }) => ({
          partGroupName: name,
          documentId: id,
          productSeoUrl: path,
        })),
      },
    });
  })

  .post('/sls/b2c/product-discovery-browse-search-data/v1/products/search', async (c) => {
    const body = searchBody.parse(await c.req.json());
    const { world } = c.var.state;
    // As in the older service, a redirect is the whole reply and ends the request before a vehicle
    // is chosen.
    const redirect = redirectOf(world, body.searchText, body.deviceType === 'app');
    if (redirect) return c.json(redirect);
    const vehicle = chosenBaseVehicle(c, body.baseVehicle ?? {});
    const found = search(world, body.searchText, vehicle);
    // Gives the parts of the result separately, since this service names the fields of a product
    // differently and adds notes and fitment for the vehicle.
    const { count, page, facets, quickFilters } = selectProducts(
      found,
      world,
      toListRequest(c, body, vehicle),
    );
    // visualCategories must use the shelves of the same `found` that is passed to
    // toVisualCategory. That function takes the picture of the first product on the shelf,
    // compares shelves by identity and expects to find one.
    return c.json({
      searchResults: {
        totalNumberOfRecords: count,
        skuRecords: page.map((product) => ({
          itemId: product.sku,
          itemDescription: product.title,
          partNumber: product.partNumber,
          displayNotes: [...notesOf(product, vehicle), ...fittingEngines(product, vehicle)],
          vehicleFitment: fitmentReplies(product, vehicle).search,
          productImageUrl: productPictures(product, c.var.origins)[0],
          productDetailsPageUrl: product.path,
          partGroupId: product.shelf.id,
          recordType: recordTypeOf(product),
          brandName: product.brand,
        })),
        facets,
        quickFilters,
        visualCategories: shelvesOf(found).map((shelf) => ({
          ...toVisualCategory(shelf, found, c),
          partGroupName: shelf.name,
          canonicalUrl: shelf.path,
        })),
      },
    });
  })

  .get('/sls/pd/product-navigation-search/v1/auto-suggestions', (c) =>
    c.json({ generalSuggestions: suggest(c.req.query('searchTerm') ?? '') }),
  );
