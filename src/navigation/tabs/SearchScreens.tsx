import type { ParamListBase } from '@react-navigation/native';
import type { createStackNavigator, StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { lazyScreen } from '../registry/lazyScreen';
import type { BrowsingTab, ProductRoutes } from '../routes';
import { UpcomingScreen } from '../screens/UpcomingScreen';

type StackScreen = ReturnType<typeof createStackNavigator<ParamListBase>>['Screen'];

interface ProductScreen<Name extends keyof ProductRoutes> {
  /** Without it, the route says that its feature isn't built yet. */
  load?: () => Promise<ComponentType<never>>;
  /** What makes two routes of this name in one stack different ones. */
  getId?: (route: { params: ProductRoutes[Name] }) => string | undefined;
  options?: (tab: BrowsingTab) => StackNavigationOptions;
}

const productScreens: { [Name in keyof ProductRoutes]: ProductScreen<Name> } = {
  Shelf: { getId: ({ params }) => params.title },
  // Many parts share their name, and a scan knows no address.
  ProductDetails: { getId: ({ params }) => params.skuNumber ?? params.seoUrl },
  SearchResults: {},
  ProductSearchResults: {},
  ReviewDetails: {},
};

const routes = Object.entries(productScreens).map(([name, screen]) => {
  const { load, getId, options } = screen as ProductScreen<keyof ProductRoutes>;
  return {
    name,
    getId: getId as ((route: { params?: object }) => string | undefined) | undefined,
    getOptions: options,
    component: load
      ? lazyScreen(load as () => Promise<ComponentType<object>>)
      : (UpcomingScreen as ComponentType<object>),
  };
});

/** The screens for browsing products, for the stack of a tab: what is opened in a tab stays there. */
export const SearchScreens = (currentTab: BrowsingTab, Screen: StackScreen) =>
  routes.map(({ getOptions, ...route }) => (
    <Screen
      key={route.name}
      {...route}
      initialParams={{ currentTab }}
      options={getOptions?.(currentTab) ?? { headerShown: false }}
    />
  ));
