/*
 * Passes single actions to the product list reducer and compares the whole resulting state, so
 * that a field lost along the way also fails a test. Products are built from ranges of numbers
 * with only the fields that a case needs. The selector is checked on the same states.
 */
import type { Product } from './productRecords';
import {
  appendProductListRes,
  getProductListData,
  initialState,
  productListReducer,
  setProductListRes,
  updateProduct,
  setProductListState,
  setProductsByPageNumber,
  type ProductListState,
} from './productListSlice';

const productListKey = '/brakes/pads';
/**
 * Both ends are included, so `products(13, 17)` has 5 items. A range that ends before it starts is
 * empty, because `Array.from` treats a negative length as 0; the price cases below rely on this.
 */
const products = (first: number, last: number, price = '') =>
  Array.from({ length: last - first + 1 }, (_, i) => ({ skuNumber: String(first + i), price }) as Product);
const createState = (list: ProductListState) => ({ [productListKey]: list });

test('a page of results replaces or extends the list and keeps all other fields', () => {
  const productFinder = { description: '', warningMessage: '', productFinderItems: [] };
  const state = createState({
    results: { productList: products(1, 12), resultCount: 40, catLabel: 'Pads', productFinder },
    sortingIndex: 2,
    isSearchResults: true,
    loading: true,
  });
  // `productFinder` is present but undefined, so a plain spread would erase the stored one.
  // Appending must keep it, while replacing the list drops it.
  const apiRes = { productList: products(13, 24), resultCount: 39, productFinder: undefined };
  const page = { productListKey, apiRes, apiUrl: '/brakes/pads?page=2' };

  expect(productListReducer(state, appendProductListRes(page))).toEqual(
    createState({
      results: { productList: products(1, 24), resultCount: 39, catLabel: 'Pads', productFinder },
      sortingIndex: 2,
      isSearchResults: true,
      loading: true,
      url: page.apiUrl,
    }),
  );
  // A sort index of 0 must replace the 2, although it is falsy. `isSearchResults` can't be
  // switched off again: false gives way to the stored true.
  expect(
    productListReducer(state, setProductListRes({ ...page, sortingIndex: 0, isSearchResults: false })),
  ).toEqual(
    createState({ results: apiRes, sortingIndex: 0, isSearchResults: true, loading: true, url: page.apiUrl }),
  );
});

// A page starts at (page - 1) * 12. For page 2 of 17 products, 12 stay and the last 5 are
// replaced. Page 3 of 24 starts right at the end, so its products are added and nothing is
// replaced.
test.each([
  { case: 'the first of two pages', held: 24, page: 1, priced: [1, 12] },
  { case: 'a short last page', held: 17, page: 2, priced: [13, 17] },
  { case: 'a page beyond the end', held: 24, page: 3, priced: [25, 36] },
] as const)('prices are filled in for $case', ({ held, page, priced: [first, last] }) => {
  const state = createState({ results: { productList: products(1, held), resultCount: 40 } });
  const next = productListReducer(
    state,
    setProductsByPageNumber({ productListKey, pageNumber: page, products: products(first, last, '9.99') }),
  );

  expect(next).toEqual(
    createState({
      results: {
        productList: [
          ...products(1, first - 1),
          ...products(first, last, '9.99'),
          ...products(last + 1, held),
        ],
        resultCount: 40,
      },
    }),
  );
});

test('a search for "constructor" works like any other', () => {
  const key = 'constructor';
  const empty = getProductListData(key)({ productList: initialState });
  expect(empty).toEqual({});
  // The fallback must be the same object on each call, so that a selector's result doesn't seem to
  // change while there is no list.
  expect(getProductListData(key)({ productList: initialState })).toBe(empty);

  const loading = productListReducer(
    initialState,
    setProductListState({ productListKey: key, newState: { loading: true } }),
  );
  expect(getProductListData(key)({ productList: loading })).toEqual({ loading: true });
});

test('a new rating updates all tiles except those that are still loading', () => {
  const [first, second, third] = products(1, 3) as [Product, Product, Product];
  const waiting = { ...first, loadingSkuDetails: true };
  const rating = { skuNumber: '1', overallRating: 4, totalReviewCount: 1 };
  // The waiting tile has the same number as the rated one but must stay as it is. '/gone' has no
  // results and must not gain an empty product list.
  const list = {
    '/pads': { results: { productList: [first, second] } },
    pads: { results: { productList: [waiting, third] } },
    '/gone': {},
  };
  expect(productListReducer(list, updateProduct(rating))).toEqual({
    ...list,
    '/pads': { results: { productList: [{ ...first, ...rating }, second] } },
  });
});
