import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { createStackNavigator, StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { EventName } from '@/analytics/events/analyticsEvents';
import { HEADER_HEIGHT, ShopNavHeader } from '@/features/catalogue/components/browsing-header/ShopNavHeader';
import { ReviewDetailsHeaderRight } from '@/features/product-details/reviews/components/ReviewDetailsHeaderRight';
import { followedBy, lazyScreen } from '../registry/lazyScreen';
import type { BrowsingTab, ProductRoutes } from '../routes';
import { fade } from '../stack/fade';
import { getScreenOptions } from '../stack/getScreenOptions';

type StackScreen = ReturnType<typeof createStackNavigator<ParamListBase>>['Screen'];
type AnyRoute = RouteProp<ParamListBase>;

interface ProductScreen<Name extends keyof ProductRoutes> {
  component: ComponentType<never>;
  /** What makes two routes of this name in one stack different ones. */
  getId?: (route: { params: ProductRoutes[Name] }) => string | undefined;
  options: (
    tab: BrowsingTab,
    screen: { navigation: NavigationProp<ParamListBase>; route: { params: ProductRoutes[Name] } },
  ) => StackNavigationOptions;
}

/** The header with the search and the cart. */
export const getBrowsingHeader = (
  currentTab: BrowsingTab,
  analyticsEventName?: Extract<EventName, `${string}_back_click`>,
): StackNavigationOptions => ({
  headerShown: true,
  headerStyle: { height: HEADER_HEIGHT },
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
    (it) => it.ProductDetailsScreen,
  ),
);
export const Shelf = lazyScreen(() =>
  import('@/features/catalogue/screens/shelf/ShelfScreen')
    .then((it) => it.ShelfScreen)
    .then(followedBy(ProductDetails.preload)),
);

const productScreens: { [Name in keyof ProductRoutes]: ProductScreen<Name> } = {
  Shelf: {
    component: Shelf,
    getId: ({ params }) => params.title,
    options: (tab, { route }) => ({
      ...getBrowsingHeader(tab, 'ShelfScreen_back_click'),
      ...(route.params.animationEnabled === false && { animation: 'none' }),
      title: route.params.title,
    }),
  },
  ProductDetails: {
    // Many parts share their name, and a scan knows no address.
    getId: ({ params }) => params.skuNumber ?? params.seoUrl,
    component: ProductDetails,
    options: (tab, { route }) => ({
      ...getBrowsingHeader(tab, 'ProductDetailsScreen_back_click'),
      ...(route.params.fadeIn && fade),
      title: route.params.title,
    }),
  },
  SearchResults: {
    component: lazyScreen(() =>
      import('@/features/search/screens/results/SearchResults').then((it) => it.SearchResults),
    ),
    getId: ({ params }) => params.title,
    options: (tab, { route }) => ({
      ...getBrowsingHeader(tab, 'SearchResultsScreen_back_click'),
      ...(route.params.fadeIn && fade),
    }),
  },
  ProductSearchResults: {
    component: lazyScreen(() =>
      import('@/features/search/screens/results/ProductSearchResults').then((it) => it.ProductSearchResults),
    ),
    getId: ({ params }) => params.title,
    options: (tab) => getBrowsingHeader(tab, 'ShelfScreen_back_click'),
  },
  ReviewDetails: {
    component: lazyScreen(() =>
      import('@/features/product-details/reviews/screens/review-details/ReviewDetails').then(
        (it) => it.ReviewDetails,
      ),
    ),
    options: (_tab, { navigation, route }) => ({
      ...getScreenOptions(navigation, { analyticsEventName: 'Reviews_Details_back_click' }),
      headerShown: true,
      headerTitle: () => null,
      headerRight: () => (
        <ReviewDetailsHeaderRight
          onPress={() => navigation.navigate('SubmitReviewModal', { productInfo: route.params.productInfo })}
        />
      ),
    }),
  },
};

const routes = Object.entries(productScreens).map(([name, screen]) => {
  const { component, getId, options } = screen as ProductScreen<keyof ProductRoutes>;
  return {
    name,
    getId: getId as ((route: { params?: object }) => string | undefined) | undefined,
    getOptions: options as (
      tab: BrowsingTab,
      screen: { navigation: NavigationProp<ParamListBase>; route: AnyRoute },
    ) => StackNavigationOptions,
    component: component as ComponentType,
  };
});

/** The screens for browsing products, for the stack of a tab: what is opened in a tab stays there. */
export const SearchScreens = (currentTab: BrowsingTab, Screen: StackScreen) =>
  routes.map(({ getOptions, ...route }) => (
    <Screen
      key={route.name}
      {...route}
      initialParams={{ currentTab }}
      options={(screen) => getOptions(currentTab, screen)}
    />
  ));
