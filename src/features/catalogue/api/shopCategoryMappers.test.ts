import {
  mapNextShopCategoriesAces,
  mapNextShopCategoriesRA,
  mapPopularShopCategories,
} from './shopCategoryMappers';

const [shelfPath, taxonomyPath] = ['/brakes/pads', '/taxonomy/pads'];

test.each([
  ['ProductShelf', 'shelf', 'top'],
  ['PartGroup', 'top', 'shelf'],
  ['LeafCategory', 'category', 'category'],
  [undefined, 'top', 'top'],
])('a category called %s opens a %s, or with the vehicle catalogue a %s', (name, discovery, aces) => {
  const { refinements } = mapNextShopCategoriesRA({
    categories: [
      { childCategories: [{ level: name, taxonomyId: '7', canonicalPath: shelfPath, taxonomyPath }] },
    ],
  });
  expect(refinements).toMatchObject([
    { id: '7', screenType: discovery, seoUrl: discovery === 'shelf' ? shelfPath : taxonomyPath },
  ]);

  const categoryResults = [{ pageType: name, categoryIdPath: '7', canonicalUrl: shelfPath, taxonomyPath }];
  expect(
    mapNextShopCategoriesAces({ categoriesResponse: { categoryResults }, rootLevel: true }).refinements,
  ).toMatchObject([{ id: '7', screenType: aces, seoUrl: aces === 'shelf' ? shelfPath : taxonomyPath }]);
});

test('an answer that knows nothing of the category is a failure; one without content is an empty level', () => {
  expect(mapNextShopCategoriesRA({})).toEqual({ refinements: [], popularRefinements: [] });
  expect(() => mapNextShopCategoriesRA({ categories: [] })).toThrow('The categories are missing.');
  expect(() => mapNextShopCategoriesAces({ categoriesResponse: {}, rootLevel: false })).toThrow(
    'The categories are missing.',
  );
  expect(mapPopularShopCategories({})).toEqual([]);
});
