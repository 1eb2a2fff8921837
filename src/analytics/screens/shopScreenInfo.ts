/*
 * Creates the screen descriptions for browsing the shop: categories, shelves, products and the
 * mini cart. Category labels are turned into levels of the page name, and their number goes into
 * the screen's name. Only the shop's page reads the store state, so that one needs a store that is
 * set up.
 */
import type { ScreenInfo } from '@/analytics/reporting/screenState';
import { getState } from '@/core/store/storeAccess';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { parseShopCategories, parseSiteSection } from './pageNames';
import { screenDescriptors } from './screenDescriptors';

/** The shop's categories, at the level that the labels lead to. */
export const createShopScreenInfo = (
  labels: readonly string[] = [],
  siteSection = '',
): { screen: ScreenInfo; extraData: { preferredstoreID: string } } => ({
  extraData: { preferredstoreID: getStoreId(getState()) },
  screen:
    labels.length > 0
      ? {
          name: `Category Page - Level ${labels.length}`,
          pageName: `app:${parseShopCategories(labels)}`,
          siteSection: parseSiteSection(siteSection),
          pageType: 'category',
        }
      : { ...screenDescriptors.SHOP_TOP },
});

/**
 * Without labels the joined text is empty, so "catalog" takes its place: "app:catalog:shelf_page".
 */
export const createShelfScreenInfo = (labels: readonly string[]): ScreenInfo => ({
  name: 'ShelfScreen',
  pageName: `app:${parseShopCategories(labels) || 'catalog'}:shelf_page`,
  siteSection: 'Catalog',
  pageType: 'Shelf',
});

/**
 * The title is used as it is, unlike category labels, so "Oil" gives "app:Oil" with its capital.
 */
export const createProductDetailScreenInfo = (title: string): ScreenInfo => ({
  name: 'ProductDetailsScreen',
  pageName: `app:${title}`,
  siteSection: 'Catalog',
  pageType: 'Product Detail',
});

export const createMiniCartInfo = (): ScreenInfo => ({
  name: 'MiniCart',
  pageName: '',
  siteSection: 'Catalog',
  pageType: 'Mini Cart',
});
