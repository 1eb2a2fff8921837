/*
 * Declares the navigators of the five tabs and wraps four of them in the container with the
 * vehicle sheet. Each `createTabStack` call lists just the tab's own screens; the shared product
 * screens are added there. The first key of each list is the screen the tab starts with, so it
 * can't be moved freely. `HomeScreen` is imported directly, while the other screens named here go
 * through `lazyScreen` and are fetched by their own dynamic imports.
 */
import { ContainerWithVehicleSheet } from '@/features/garage/components/change-vehicle-sheet/ContainerWithVehicleSheet';
import { HomeScreen } from '@/features/home/screens/HomeScreen';
import type { AccountRoutes, HomeRoutes, ShopRoutes, StoreRoutes } from '../routes';
import { thenPreload, lazyScreen } from '../registry/lazyScreen';
import { getScreenOptions } from '../stack/getScreenOptions';
import { createTabStack } from './createTabStack';
import { getStoreSavingsScreenOptions } from './getStoreSavingsScreenOptions';
import { getBrowsingHeader, Shelf } from './SearchScreens';

/**
 * Shared by the home and the store tab, which register it under different route names. Both use
 * the same lazy component, and each adds `currentTab` to tell the screen where it is. `options` is
 * passed as a function, so the header is built with the navigation of the stack that shows it.
 */
const weeklyAd = {
  component: lazyScreen(() =>
    import('@/features/stores/screens/weekly-ad/StoreSavingsScreen').then(
      (module) => module.StoreSavingsScreen,
    ),
  ),
  options: getStoreSavingsScreenOptions,
};

/**
 * `Home` sets no options, so it keeps the hidden header of the tab's stack.
 */
const HomeNavigator = createTabStack<HomeRoutes>('HomeTab', {
  Home: { component: HomeScreen },
  StoreSavingsHome: { ...weeklyAd, initialParams: { currentTab: 'HomeTab' } },
});

/**
 * Loading the shop screen hands on to `Shelf.preload`, and the shelf's loader to that of the
 * product details. The first screen has the title "Shop" and so the id "Shop"; a category opened
 * with another title gets its own id and its own place in the history.
 */
const ShopNavigator = createTabStack<ShopRoutes>('ShopTab', {
  Shop: {
    component: lazyScreen(() =>
      import('@/features/catalogue/screens/shop/ShopScreen')
        .then((module) => module.ShopScreen)
        .then(thenPreload(Shelf.preload)),
    ),
    // Each level of the categories is another screen.
    getId: ({ params }) => params?.title,
    initialParams: { title: 'Shop' },
    // `getBrowsingHeader` returns no title, so spreading it last keeps the one set here. The
    // parameters are optional on this route, hence the `?.`.
    options: ({ route }) => ({
      title: route.params?.title,
      ...getBrowsingHeader('ShopTab'),
    }),
  },
});

/**
 * A title alone doesn't show a header: the tab's stack hides headers by default, and
 * `StoreDetails` doesn't turn its own on. `StoreSavings` does so through the options of
 * `weeklyAd`.
 */
const StoreNavigator = createTabStack<StoreRoutes>('StoreTab', {
  StoreDetails: {
    component: lazyScreen(() =>
      import('@/features/stores/screens/store-details/StoreDetailsScreen').then(
        (module) => module.StoreDetailsScreen,
      ),
    ),
    options: { title: 'Store' },
  },
  StoreSavings: { ...weeklyAd, initialParams: { currentTab: 'StoreTab' } },
});

/**
 * Loaded as a complete navigator, so it gets neither the product screens of `createTabStack` nor
 * the sheet container around it here.
 */
const VehicleNavigator = lazyScreen(() =>
  import('@/features/garage/screens/VehicleNavigator').then((module) => module.VehicleNavigator),
);

/**
 * `AccountRoutes` decides which keys are allowed and required, so a forgotten or misspelled screen
 * is a type error. The keys are also the names that `navigate` takes; renaming one means changing
 * the route types and the callers too.
 */
const AccountNavigator = createTabStack<AccountRoutes>('AccountTab', {
  Account: {
    component: lazyScreen(() =>
      import('@/features/account/screens/account/AccountScreen').then((module) => module.AccountScreen),
    ),
  },
  Rewards: {
    component: lazyScreen(() =>
      import('@/features/rewards/screens/rewards/RewardsScreen').then((module) => module.RewardsScreen),
    ),
    options: { title: 'Kestrova Rewards' },
  },
  RewardsActivity: {
    component: lazyScreen(() =>
      import('@/features/rewards/screens/activity/RewardsActivityScreen').then(
        (module) => module.RewardsActivityScreen,
      ),
    ),
    options: { title: 'Rewards Activity' },
  },
  RewardsActivitySummary: {
    component: lazyScreen(() =>
      import('@/features/rewards/screens/activity/RewardsActivitySummaryScreen').then(
        (module) => module.RewardsActivitySummaryScreen,
      ),
    ),
    options: { title: 'Activity Summary' },
  },
  Profile: {
    component: lazyScreen(() =>
      import('@/features/account/screens/profile/ProfileScreen').then((module) => module.ProfileScreen),
    ),
  },
  TrackOrder: {
    component: lazyScreen(() =>
      import('@/features/orders/screens/track-order/TrackOrderScreen').then(
        (module) => module.TrackOrderScreen,
      ),
    ),
    // `headerShown` has to follow the spread, so that the header shows whatever the shared options
    // say.
    options: ({ navigation }) => ({
      ...getScreenOptions(navigation),
      headerShown: true,
      // Leaves the title empty; otherwise the header would fall back to a text such as the route's
      // name.
      headerTitle: () => null,
    }),
  },
  OrderHistory: {
    component: lazyScreen(() =>
      import('@/features/orders/screens/order-history/OrderHistoryScreen').then(
        (module) => module.OrderHistoryScreen,
      ),
    ),
    options: { title: 'Order History' },
  },
  OrderDetails: {
    component: lazyScreen(() =>
      import('@/features/orders/screens/order-details/OrderDetailsScreen').then(
        (module) => module.OrderDetailsScreen,
      ),
    ),
    // Without an id, a new order would replace the open one and keep its scroll position.
    getId: ({ params }) => params.orderDetails.orderId,
    options: { title: 'Order Details' },
  },
  Warranty: {
    component: lazyScreen(() =>
      import('@/features/orders/screens/warranty/WarrantyScreen').then((module) => module.WarrantyScreen),
    ),
    options: { title: 'My Warranties' },
  },
  WarrantyDetails: {
    component: lazyScreen(() =>
      import('@/features/orders/screens/warranty-details/WarrantyDetailsScreen').then(
        (module) => module.WarrantyDetailsScreen,
      ),
    ),
    options: { title: 'Warranty Details' },
  },
  AccountDeletionNavigator: {
    component: lazyScreen(() =>
      import('@/features/account/screens/deletion/AccountDeletionNavigator').then(
        (module) => module.AccountDeletionNavigator,
      ),
    ),
    options: { title: 'Delete Account' },
  },
});

/** In the order of the tab bar. */
export const tabNavigators = {
  HomeTab: ContainerWithVehicleSheet(HomeNavigator),
  ShopTab: ContainerWithVehicleSheet(ShopNavigator),
  StoreTab: ContainerWithVehicleSheet(StoreNavigator),
  VehicleTab: VehicleNavigator,
  AccountTab: ContainerWithVehicleSheet(AccountNavigator),
};
