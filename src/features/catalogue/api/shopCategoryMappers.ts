/*
 * Converts the category replies of two services into the `ShopCategory` form that the shop's
 * screens share. The services name their fields and types differently, so each has small mappers
 * that pick the fields and hand them to `toCategory` in a fixed order. The screen type is worked
 * out first, because it decides which path the category opens. The level mappers then choose
 * between the whole reply at the root and the children of its first category.
 */
import type { PopularCategory, ShopCategory } from '../state/shopCategoriesSlice';
import type {
  AcesCategoryReply,
  BrowseCategoriesReply,
  DiscoveryCategoryReply,
  NavigationMenusReply,
  TopNavReply,
} from './categoryWire';

export interface CategoryLevel {
  popularRefinements: ShopCategory[];
  refinements: ShopCategory[];
}

type ScreenType = ShopCategory['screenType'];

/**
 * These names give a category screen in both services. Any other name, or none, falls back to
 * "top", unless it is the service's shelf name.
 */
const groups = ['LeafCategory', 'CategoryGrouping', 'TopNavCategory'];

/** A shelf has a different type name in each service. Each name means something else in the other service. */
const createScreenTypeMapper =
  (shelf: string) =>
  (name = ''): ScreenType => {
    if (name === shelf) return 'shelf';
    return groups.includes(name) ? 'category' : 'top';
  };
export const getScreenTypeRA = createScreenTypeMapper('ProductShelf');
export const getScreenType = createScreenTypeMapper('PartGroup');

/**
 * All text arguments are strings in a row, so the compiler can't notice if two are swapped.
 * Missing ones become empty strings. A shelf uses `shelfPath`, any other type `taxonomyPath`.
 */
const toCategory = (
  screenType: ScreenType,
  id = '',
  label = '',
  shelfPath = '',
  taxonomyPath = '',
): ShopCategory => ({
  topNavServletPath: '',
  seoUrl: screenType === 'shelf' ? shelfPath : taxonomyPath,
  id,
  label,
  screenType,
});

/**
 * Popular entries carry their type in `pageType` and their id in `documentId`, whereas children
 * use `level` and `taxonomyId`. That is why the two need separate mappers for the same reply type.
 */
const mapPopularRA = ({
  pageType,
  documentId,
  displayName,
  canonicalPath,
  taxonomyPath,
}: DiscoveryCategoryReply) =>
  toCategory(getScreenTypeRA(pageType), documentId, displayName, canonicalPath, taxonomyPath);

const mapChildRA = ({
  level,
  taxonomyId,
  displayName,
  canonicalPath,
  taxonomyPath,
}: DiscoveryCategoryReply) =>
  toCategory(getScreenTypeRA(level), taxonomyId, displayName, canonicalPath, taxonomyPath);

const mapAces = ({
  pageType,
  categoryIdPath,
  categoryName,
  displayName,
  canonicalUrl,
  taxonomyPath,
}: AcesCategoryReply) =>
  toCategory(
    getScreenType(pageType),
    categoryIdPath,
    categoryName ?? displayName,
    canonicalUrl,
    taxonomyPath,
  );

/** Maps the subcategories of the first category in the reply. At the root, maps all categories. */
export function mapNextShopCategoriesRA({ categories }: NavigationMenusReply, isRoot = false): CategoryLevel {
  // The service doesn't know the category. That is an error, not an empty level.
  if (categories?.length === 0) throw new Error('The categories are missing.');
  // A reply without `categories` gets past the check above and ends as an empty level. Popular
  // categories come from the first category, even at the root.
  const [first] = categories ?? [];
  const children = isRoot ? categories : first?.childCategories;
  return {
    popularRefinements: first?.popularCategories?.map(mapPopularRA) ?? [],
    refinements: children?.map(mapChildRA) ?? [],
  };
}

/** Does the same for the vehicle catalogue. */
export function mapNextShopCategoriesAces({
  categoriesResponse: { categoryResults, popularParts },
  rootLevel,
}: {
  categoriesResponse: BrowseCategoriesReply;
  rootLevel: boolean;
}): CategoryLevel {
  // Stricter than the other service below the root, where a missing list is an error as well as an
  // empty one. At the root, both give an empty level.
  if (!rootLevel && !categoryResults?.length) throw new Error('The categories are missing.');
  const children = rootLevel ? categoryResults : categoryResults?.[0]?.childCategories;
  return {
    popularRefinements: popularParts?.map(mapAces) ?? [],
    refinements: children?.map(mapAces) ?? [],
  };
}

/**
 * Reads only the block named "Most Popular". If the reply, its body or that block is missing, the
 * result is an empty array.
 */
export function mapPopularShopCategories(reply?: TopNavReply): PopularCategory[] {
  const blocks = reply?.contentBlockList?.topNavPageBody;
  const popular = blocks?.find(({ name }) => name === 'Most Popular');
  return (popular?.shopByPagePopularParts ?? []).map(({ text = '', link = '', name = '' }) => ({
    label: text,
    seoUrl: link,
    displayName: name,
  }));
}
