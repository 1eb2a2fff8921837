import { ContainerWithVehicleSheet } from '@/features/garage/components/change-vehicle-sheet/ContainerWithVehicleSheet';
import type {
  AccountRoutes,
  HomeRoutes,
  ProductRoutes,
  RouteNames,
  ShopRoutes,
  StoreRoutes,
} from '../routes';
import { lazyScreen } from '../registry/lazyScreen';
import { UpcomingHomeScreen } from '../screens/UpcomingHomeScreen';
import { createUpcomingTab } from './upcomingTab';

const productRoutes: RouteNames<ProductRoutes> = {
  Shelf: true,
  ProductDetails: true,
  SearchResults: true,
  ProductSearchResults: true,
  ReviewDetails: true,
};

const HomeNavigator = createUpcomingTab<HomeRoutes>(
  { Home: true, StoreSavingsHome: true, ...productRoutes },
  UpcomingHomeScreen,
);
const ShopNavigator = createUpcomingTab<ShopRoutes>({ Shop: true, ...productRoutes });
const StoreNavigator = createUpcomingTab<StoreRoutes>({
  StoreDetails: true,
  StoreSavings: true,
  ...productRoutes,
});
const VehicleNavigator = lazyScreen(() =>
  import('@/features/garage/screens/VehicleNavigator').then((it) => it.VehicleNavigator),
);
const AccountNavigator = createUpcomingTab<AccountRoutes>({
  Account: true,
  Rewards: true,
  Profile: true,
  TrackOrder: true,
  OrderHistory: true,
  OrderDetails: true,
  ...productRoutes,
});

/**
 * The navigator of each tab, in the order of the tab bar. Home belongs to the first picture of the app and is imported;
 * the others load when they are opened: `lazyScreen(() => import('…').then((it) => it.ShopNavigator))`.
 */
export const tabNavigators = {
  HomeTab: ContainerWithVehicleSheet(HomeNavigator),
  ShopTab: ContainerWithVehicleSheet(ShopNavigator),
  StoreTab: ContainerWithVehicleSheet(StoreNavigator),
  VehicleTab: VehicleNavigator,
  AccountTab: ContainerWithVehicleSheet(AccountNavigator),
};
