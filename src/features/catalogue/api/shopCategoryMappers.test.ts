/*
 * Checks that the mappers of both services choose the right screen and path for a category, and
 * how they treat replies with missing parts.
 */
import {
  mapNextShopCategoriesAces,
  mapNextShopCategoriesRA,
  mapPopularShopCategories,
} from './shopCategoryMappers';

const [shelfPath, taxonomyPath] = ['/brakes/pads', '/taxonomy/pads'];

// Each type name goes through both mappers. "ProductShelf" is a shelf for the first service but
// falls back to "top" for the vehicle catalogue, and "PartGroup" does the reverse.
test.each([
  ['ProductShelf', 'shelf', 'top'],
  ['PartGroup', 'top', 'shelf'],
  ['LeafCategory', 'category', 'category'],
  [undefined, 'top', 'top'],
])('a category of the type %s opens a %s, or a %s with the vehicle catalogue', (name, discovery, aces) => {
  const { refinements } = mapNextShopCategoriesRA({
    categories: [
      { childCategories: [{ level: name, taxonomyId: '7', canonicalPath: shelfPath, taxonomyPath }] },
    ],
  });
  // The expected path follows the screen type: a shelf opens its canonical path, every other
  // screen the taxonomy path.
  expect(refinements).toMatchObject([
    { id: '7', screenType: discovery, seoUrl: discovery === 'shelf' ? shelfPath : taxonomyPath },
  ]);

  const categoryResults = [{ pageType: name, categoryIdPath: '7', canonicalUrl: shelfPath, taxonomyPath }];
  expect(
    mapNextShopCategoriesAces({ categoriesResponse: { categoryResults }, rootLevel: true }).refinements,
  ).toMatchObject([{ id: '7', screenType: aces, seoUrl: aces === 'shelf' ? shelfPath : taxonomyPath }]);
});

// An empty `categories` array throws, while a missing one gives an empty level. Below the root,
// the vehicle catalogue's mapper throws for a missing list as well.
test('a reply without the category is an error, and a reply without content is an empty level', () => {
  expect(mapNextShopCategoriesRA({})).toEqual({ refinements: [], popularRefinements: [] });
  expect(() => mapNextShopCategoriesRA({ categories: [] })).toThrow('The categories are missing.');
  expect(() => mapNextShopCategoriesAces({ categoriesResponse: {}, rootLevel: false })).toThrow(
    'The categories are missing.',
  );
  expect(mapPopularShopCategories({})).toEqual([]);
});
