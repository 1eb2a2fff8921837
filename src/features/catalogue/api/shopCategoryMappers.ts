import type { PopularCategory, ShopCategory } from '../state/shopCategoriesSlice';
import type {
  AcesCategoryReply,
  BrowseCategoriesReply,
  DiscoveryCategoryReply,
  NavigationMenusReply,
  TopNavReply,
} from './categoryWire';

/** One level of the categories, as the shop shows it. */
export interface CategoryLevel {
  popularRefinements: ShopCategory[];
  refinements: ShopCategory[];
}

type ScreenType = ShopCategory['screenType'];

const groups = ['LeafCategory', 'CategoryGrouping', 'TopNavCategory'];

/** The two services call a shelf by different names, and each uses the other's for something else. */
const readScreenType =
  (shelf: string) =>
  (name = ''): ScreenType => {
    if (name === shelf) return 'shelf';
    return groups.includes(name) ? 'category' : 'top';
  };
export const getScreenTypeRA = readScreenType('ProductShelf');
export const getScreenType = readScreenType('PartGroup');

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

/** What stands below the first category of the reply, or at the root all that it lists. */
export function mapNextShopCategoriesRA({ categories }: NavigationMenusReply, isRoot = false): CategoryLevel {
  // A category that the service doesn't know is a failure, not an empty level.
  if (categories?.length === 0) throw new Error('The categories are missing.');
  const [first] = categories ?? [];
  const children = isRoot ? categories : first?.childCategories;
  return {
    popularRefinements: first?.popularCategories?.map(mapPopularRA) ?? [],
    refinements: children?.map(mapChildRA) ?? [],
  };
}

/** The same from the vehicle catalogue. */
export function mapNextShopCategoriesAces({
  categoriesResponse: { categoryResults, popularParts },
  rootLevel,
}: {
  categoriesResponse: BrowseCategoriesReply;
  rootLevel: boolean;
}): CategoryLevel {
  if (!rootLevel && !categoryResults?.length) throw new Error('The categories are missing.');
  const children = rootLevel ? categoryResults : categoryResults?.[0]?.childCategories;
  return {
    popularRefinements: popularParts?.map(mapAces) ?? [],
    refinements: children?.map(mapAces) ?? [],
  };
}

export function mapPopularShopCategories(reply?: TopNavReply): PopularCategory[] {
  const blocks = reply?.contentBlockList?.topNavPageBody;
  const popular = blocks?.find(({ name }) => name === 'Most Popular');
  return (popular?.shopByPagePopularParts ?? []).map(({ text = '', link = '', name = '' }) => ({
    label: text,
    seoUrl: link,
    displayName: name,
  }));
}
