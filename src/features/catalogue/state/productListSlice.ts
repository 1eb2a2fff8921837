import type { PageTypeResult, Product, ProductListResults, Refinement } from './productRecords';

/** All fields are undefined until they are set. */
export interface ProductListState {
  results?: Partial<ProductListResults>;
  /** The index of the current sort order in `SORTING_OPTIONS`. */
  sortingIndex?: number;
  /** The refinement URL of the last load. */
  url?: string;
  /** The vehicle and the store of the results, from `getShoppingKey`. */
  shoppingKey?: string;
  /** True while the first page loads. */
  loading?: boolean;
  /** The latest load has failed. Without a `failedLoad`, only the prices are missing. */
  error?: boolean;
  failedLoad?: ListLoad;
  /** The latest load of the first page. Answers to older loads are stale. */
  latestLoad?: ListLoad;
  isSearchResults?: boolean;
  /** Stored, so that later loads don't look it up again. */
  pageTypeResult?: PageTypeResult;
}

/** The parameters of a load, for retrying it. */
export interface ListLoad {
  refinementUrl: string;
  sortIndex?: number;
  pageNumber: number;
}

/** The keys are paths of shelves and search terms. */
export type ProductListsState = Record<string, ProductListState>;

export const PRODUCTS_BATCH_COUNT = 12;

export const initialState: ProductListsState = {};
const newList: ProductListState = { results: {}, sortingIndex: 0, url: '', error: false, loading: false };

interface LoadedResults {
  productListKey: string;
  apiRes: Partial<ProductListResults>;
  apiUrl: string;
  sortingIndex?: number | null;
  isSearchResults?: boolean;
  shoppingKey?: string;
}

export const SET_PRODUCT_LIST_STATE = 'trelapp/productList/SET_PRODUCT_LIST_STATE';
export const REMOVE_PRODUCT_LIST_STATE = 'trelapp/productList/REMOVE_PRODUCT_LIST_STATE';
export const SET_PRODUCT_LIST_RESULTS = 'trelapp/productList/SET_PRODUCT_LIST_RESULTS';
export const APPEND_PRODUCT_LIST_RESULTS = 'trelapp/productList/APPEND_PRODUCT_LIST_RESULTS';
export const SET_PRODUCTS_BY_PAGE_NUMBER = 'trelapp/productList/SET_PRODUCTS_BY_PAGE_NUMBER';
export const UPDATE_PRODUCT = 'trelapp/productList/UPDATE_PRODUCT';

export const setProductListState = (payload: { productListKey: string; newState: ProductListState }) =>
  ({ type: SET_PRODUCT_LIST_STATE, payload }) as const;
export const setProductListRes = (payload: LoadedResults) =>
  ({ type: SET_PRODUCT_LIST_RESULTS, payload }) as const;
export const appendProductListRes = (payload: LoadedResults) =>
  ({ type: APPEND_PRODUCT_LIST_RESULTS, payload }) as const;
/** Replaces a page by the same products with prices. */
export const setProductsByPageNumber = (payload: {
  productListKey: string;
  pageNumber: number;
  products: Product[];
}) => ({ type: SET_PRODUCTS_BY_PAGE_NUMBER, payload }) as const;

/** Updates a product in all open lists. */
export const updateProduct = (payload: Partial<Product> & Pick<Product, 'skuNumber'>) =>
  ({ type: UPDATE_PRODUCT, payload }) as const;

type ProductListAction =
  | ReturnType<
      | typeof updateProduct
      | typeof setProductListState
      | typeof setProductListRes
      | typeof appendProductListRes
      | typeof setProductsByPageNumber
    >
  | { type: typeof REMOVE_PRODUCT_LIST_STATE; payload: { productListKey: string } };

// Search terms are keys, and every object has a property "constructor".
const find = <Value>(record: Record<string, Value> | undefined, key: string) =>
  record && Object.hasOwn(record, key) ? record[key] : undefined;

function withProducts(list: ProductListState, pageNumber: number, products: Product[]): ProductListState {
  const productList = [...(list.results?.productList ?? [])];
  productList.splice((pageNumber - 1) * PRODUCTS_BATCH_COUNT, PRODUCTS_BATCH_COUNT, ...products);
  return { ...list, results: { ...list.results, productList } };
}

/** A product that is still loading is skipped, because it gets all new data with its prices. */
const withUpdate = (list: ProductListState, update: ReturnType<typeof updateProduct>['payload']) => {
  const productList = list.results?.productList?.map((product) =>
    product.skuNumber === update.skuNumber && !product.loadingSkuDetails
      ? { ...product, ...update }
      : product,
  );
  return productList ? { ...list, results: { ...list.results, productList } } : list;
};

export function productListReducer(state = initialState, action: ProductListAction): ProductListsState {
  switch (action.type) {
    case SET_PRODUCT_LIST_STATE: {
      const { productListKey, newState } = action.payload;
      return { ...state, [productListKey]: { ...find(state, productListKey), ...newState } };
    }
    case REMOVE_PRODUCT_LIST_STATE: {
      const { [action.payload.productListKey]: _removed, ...others } = state;
      return others;
    }
    case SET_PRODUCT_LIST_RESULTS: {
      const { productListKey, apiRes, apiUrl, sortingIndex, isSearchResults, shoppingKey } = action.payload;
      const list = find(state, productListKey) ?? newList;
      return {
        ...state,
        [productListKey]: {
          ...list,
          results: apiRes,
          url: apiUrl,
          sortingIndex: sortingIndex ?? list.sortingIndex,
          isSearchResults: isSearchResults || list.isSearchResults,
          shoppingKey,
        },
      };
    }
    case APPEND_PRODUCT_LIST_RESULTS: {
      const { productListKey, apiRes, apiUrl, sortingIndex } = action.payload;
      const list = find(state, productListKey);
      const productList = [...(list?.results?.productList ?? []), ...(apiRes.productList ?? [])];
      return {
        ...state,
        [productListKey]: {
          ...list,
          results: {
            ...list?.results,
            ...apiRes,
            productList,
            // The content above the list belongs to the first page.
            productFinder: list?.results?.productFinder,
            visualCategories: list?.results?.visualCategories,
          },
          url: apiUrl,
          sortingIndex: sortingIndex ?? list?.sortingIndex,
        },
      };
    }
    case SET_PRODUCTS_BY_PAGE_NUMBER: {
      const { productListKey, pageNumber, products } = action.payload;
      const list = find(state, productListKey) ?? newList;
      return { ...state, [productListKey]: withProducts(list, pageNumber, products) };
    }
    case UPDATE_PRODUCT:
      return Object.fromEntries(
        Object.entries(state).map(([key, list]) => [key, withUpdate(list, action.payload)]),
      );
    default:
      return state;
  }
}

const noList: ProductListState = {};
const noFilters: Refinement[] = [];

interface Root {
  productList: ProductListsState;
}
export const getProductListData = (productListKey: string) => (state: Root) =>
  find(state.productList, productListKey) ?? noList;
export const getProductListFiltersByType = (productListKey: string, facet: string) => (state: Root) =>
  find(find(state.productList, productListKey)?.results?.mappedFilters, facet) ?? noFilters;
