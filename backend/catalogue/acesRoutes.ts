/*
 * Answers requests for page types and category levels on the paths of the catalogue service. A
 * category is looked up by its id, its children are narrowed to those with parts for the chosen
 * vehicle, and `toCategory` puts them into the field names of this service.
 */
import { Hono } from 'hono';
import { baseVehicle, chosenBaseVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { findCategory, topCategories, type Category } from '../world/catalogue/categories';
import { childrenFor, pageTypeOf, popularShelves } from './categoryLevels';
import { pageTypeReply } from './pageType';

/** In lists of categories, this service calls a shelf `PartGroup`. As the type of a page, it is a `ProductShelf`. */
const toCategory = (category: Category) => ({
  pageType: category.partType ? 'PartGroup' : pageTypeOf(category),
  categoryIdPath: category.id,
  categoryName: category.name,
  canonicalUrl: category.path,
  taxonomyPath: category.path,
});

/** The categories of the newer service, the vehicle catalogue. */
export const acesCatalogueRoutes = new Hono<RetailerEnv>()
  .get('/sls/b2c/product-discovery-seo-data-bs/v2/page-types', (c) =>
    c.json({ acesPageTypeResult: pageTypeReply(c.req.query('canonicalPath')) }),
  )

  .get('/sls/pd/product-navigation-search/v1/browse-categories', (c) => {
    const id = c.req.query('categoryIdPath');
    // Without an id, the reply is just the top categories, with no vehicle filter.
    if (id === undefined) return c.json({ categoryResults: topCategories.map(toCategory) });
    const category = findCategory(id);
    if (!category)
      return refuse(c, 404, { key: 'categoryNotFound', message: 'We could not find this category.' });
    const vehicle = chosenBaseVehicle(c, baseVehicle.parse(c.req.query()));
    // Without a vehicle, this returns all children.
    const children = childrenFor(category, c.var.state.world, vehicle);
    // `popularParts` starts from the filtered children, so a branch with no part for the vehicle
    // adds nothing.
    return c.json({
      categoryResults: [{ ...toCategory(category), childCategories: children.map(toCategory) }],
      popularParts: popularShelves(children).map((shelf) => ({
        ...toCategory(shelf),
        displayName: shelf.name,
      })),
    });
  });
