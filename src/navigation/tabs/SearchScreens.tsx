/*
 * Builds the product screens that a tab's stack shares with the other tabs, together with the
 * header they use. `SearchScreens` takes a tab and the stack's `Screen`, makes the route table for
 * that tab, turns it into a list with `toStackRoutes` and renders one element per route. The tab
 * runs through the whole path: it is bound into the headers while the table is built, and it
 * reaches the screens as `initialParams`. The lazy components live at module level, so the stacks
 * of the tabs use the same ones.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { EventName } from '@/analytics/events/analyticsEvents';
import { HEADER_HEIGHT, ShopNavHeader } from '@/features/catalogue/components/ShopNavHeader';
import { ReviewDetailsHeaderRight } from '@/features/reviews/components/ReviewDetailsHeaderRight';
import { thenPreload, lazyScreen } from '../registry/lazyScreen';
import type { BrowsingTab, ProductRoutes } from '../routes';
import { fade } from '../stack/animations';
import { getScreenOptions } from '../stack/getScreenOptions';
import { type StackScreen, type TabScreens, toStackRoutes } from './toStackRoutes';

/** The header with the search and the cart. */
export const getBrowsingHeader = (
  currentTab: BrowsingTab,
  analyticsEventName?: Extract<EventName, `${string}_back_click`>,
): StackNavigationOptions => ({
  headerShown: true,
  headerStyle: { height: HEADER_HEIGHT },
  // The cast switches off the type check between the stack's `navigation` and the one the header
  // asks for, so a change on either side doesn't show up here as a type error.
  header: ({ navigation, route }) => (
    <ShopNavHeader
      navigation={navigation as never}
      route={route}
      analyticsEventName={analyticsEventName}
      currentTab={currentTab}
    />
  ),
});

const ProductDetails = lazyScreen(() =>
  import('@/features/product-details/screens/product-page/ProductDetailsScreen').then(
    (module) => module.ProductDetailsScreen,
  ),
);
/**
 * `ProductDetails.preload` is read when the loader runs, not when the module loads. The shop
 * screen in tabNavigators.tsx is chained to `Shelf.preload` in the same way, so the chain follows
 * the customer from shop to shelf to product.
 */
export const Shelf = lazyScreen(() =>
  import('@/features/catalogue/screens/ShelfScreen')
    .then((module) => module.ShelfScreen)
    .then(thenPreload(ProductDetails.preload)),
);

const SearchResults = lazyScreen(() =>
  import('@/features/search/screens/results/SearchResults').then((module) => module.SearchResults),
);
const ProductSearchResults = lazyScreen(() =>
  import('@/features/search/screens/results/ProductSearchResults').then(
    (module) => module.ProductSearchResults,
  ),
);
const ReviewDetails = lazyScreen(() =>
  import('@/features/reviews/screens/review-details/ReviewDetails').then((module) => module.ReviewDetails),
);

const getProductScreens = (tab: BrowsingTab): TabScreens<ProductRoutes> => ({
  Shelf: {
    component: Shelf,
    // Shelves with different titles are separate screens, so one can open above the other. A shelf
    // with the same title counts as the same screen.
    getId: ({ params }) => params.title,
    // Only an explicit `false` turns the animation off: when `animationEnabled` is undefined, the
    // spread adds nothing and the stack's own animation stays.
    options: ({ route }) => ({
      ...getBrowsingHeader(tab, 'ShelfScreen_back_click'),
      ...(route.params.animationEnabled === false && { animation: 'none' }),
      title: route.params.title,
    }),
  },
  ProductDetails: {
    component: ProductDetails,
    // Not the title: many parts have the same one. A scanned part has no URL.
    getId: ({ params }) => params.skuNumber ?? params.seoUrl,
    // `fade` is spread after the header options, so it wins where both set the same option.
    options: ({ route }) => ({
      ...getBrowsingHeader(tab, 'ProductDetailsScreen_back_click'),
      ...(route.params.fadeIn && fade),
      title: route.params.title,
    }),
  },
  SearchResults: {
    component: SearchResults,
    getId: ({ params }) => params.title,
    options: ({ route }) => ({
      ...getBrowsingHeader(tab, 'SearchResultsScreen_back_click'),
      ...(route.params.fadeIn && fade),
    }),
  },
  ProductSearchResults: {
    component: ProductSearchResults,
    getId: ({ params }) => params.title,
    options: getBrowsingHeader(tab, 'ShelfScreen_back_click'),
  },
  ReviewDetails: {
    component: ReviewDetails,
    // The spread comes first, so the three header options after it replace what `getScreenOptions`
    // may have set.
    options: ({ navigation, route }) => ({
      ...getScreenOptions(navigation, { analyticsEventName: 'Reviews_Details_back_click' }),
      headerShown: true,
      // A function that returns null leaves the title empty. With no title at all, the header
      // would fall back to the route's name.
      headerTitle: () => null,
      headerRight: () => (
        <ReviewDetailsHeaderRight
          onPress={() => navigation.navigate('SubmitReviewModal', { productInfo: route.params.productInfo })}
        />
      ),
    }),
  },
});

/** The product screens for the stack of a tab. Each tab has its own, so that the customer stays in the tab. */
export const SearchScreens = (currentTab: BrowsingTab, Screen: StackScreen) =>
  toStackRoutes(getProductScreens(currentTab)).map((route) => (
    <Screen key={route.name} {...route} initialParams={{ currentTab }} />
  ));
