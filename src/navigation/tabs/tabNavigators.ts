import { ContainerWithVehicleSheet } from '@/features/garage/components/change-vehicle-sheet/ContainerWithVehicleSheet';
import type { AccountRoutes, HomeRoutes, ProductRoutes, ShopRoutes, StoreRoutes } from '../routes';
import { lazyScreen } from '../registry/lazyScreen';
import { UpcomingHomeScreen } from '../screens/UpcomingHomeScreen';
import { createUpcomingTab } from './upcomingTab';

const productRoutes: (keyof ProductRoutes)[] = [
  'Shelf',
  'ProductDetails',
  'SearchResults',
  'ProductSearchResults',
  'ReviewDetails',
];

const HomeNavigator = createUpcomingTab<HomeRoutes>(
  ['Home', 'StoreSavingsHome', ...productRoutes],
  UpcomingHomeScreen,
);
const ShopNavigator = createUpcomingTab<ShopRoutes>(['Shop', ...productRoutes]);
const StoreNavigator = createUpcomingTab<StoreRoutes>(['StoreDetails', 'StoreSavings', ...productRoutes]);
const VehicleNavigator = lazyScreen(() =>
  import('@/features/garage/screens/VehicleNavigator').then((it) => it.VehicleNavigator),
);
const AccountNavigator = createUpcomingTab<AccountRoutes>(['Account', 'Rewards', ...productRoutes]);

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
