import type { ShopCategory } from '@/features/catalogue/state/shopCategoriesSlice';

/** Matches the URL of a product page. */
export const PDP_URL_REGEX = /\/([0-9]+[_][0-9])/;
/** Matches the URL of a brand's shelf. */
export const BRAND_URL_REGEX = /\/brands\//;

/** Shown until the categories are loaded, and when that fails. */
export const FALLBACK_CATEGORIES: ShopCategory[] = [
  {
    id: '10000000',
    label: 'Auto Parts',
    screenType: 'top',
    seoUrl: '/parts',
    topNavServletPath: '/parts',
  },
  {
    id: '27ds',
    label: 'Interior Accessories',
    screenType: 'category',
    seoUrl: '/interior-accessories',
    topNavServletPath: '/accessories',
  },
  {
    id: '25be',
    label: 'Exterior Accessories',
    screenType: 'category',
    seoUrl: '/exterior-accessories',
    topNavServletPath: '/accessories',
  },
  {
    id: '2i50zj',
    label: 'Trucks',
    screenType: 'category',
    seoUrl: '/truck-and-towing',
    topNavServletPath: '/parts',
  },
  {
    id: '26ss',
    label: 'Tools',
    screenType: 'category',
    seoUrl: '/tools-and-equipment',
    topNavServletPath: '/accessories',
  },
  {
    id: '26rs',
    label: 'Chemicals',
    screenType: 'category',
    seoUrl: '/fluids-and-chemicals',
    topNavServletPath: '/accessories',
  },
  {
    id: '26st',
    label: 'Performance',
    screenType: 'category',
    seoUrl: '/performance',
    topNavServletPath: '/accessories',
  },
];

/** Height to width of the shop's header picture. */
export const RATIOS = {
  SHOP_HEADER: 211 / 375,
  SUB_CAT_HEADER: 182 / 375,
} as const;

export const RECORDS_PER_PAGE_SEARCH = 12;
export const SEARCH_DEBOUNCE_TIME = 500;
/** The version of the store locator's API. */
export const SEARCH_STORE_VERSION = '20180731';
