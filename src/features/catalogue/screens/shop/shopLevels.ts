import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { ShopRoutes } from '@/navigation/routes';
import { fetchNextShopCategories } from '../../api/shopCategoriesApi';
import type { CategoryLevel } from '../../api/shopCategoryMappers';
import type { ShopCategory } from '../../state/shopCategoriesSlice';
import { showErrorAlert } from './showErrorAlert';

export type ShopNavigation = StackNavigationProp<ShopRoutes, 'Shop'>;
export type ShopRoute = RouteProp<ShopRoutes, 'Shop'>;

type Level = { categoryPage: CategoryLevel; shoppingKey: string };

/** How a level names itself to analytics. */
export function describeLevel(shopCategories: readonly ShopCategory[] = []) {
  const labels = shopCategories.map(({ label }) => label);
  return SCREENS.createShopScreenInfo(labels, labels[0]);
}

/** What stands below a category. Nothing after a failure, and when the customer has gone on meanwhile. */
async function readLevel(
  category: ShopCategory,
  isWanted: () => boolean,
  goBack: () => void,
): Promise<Level | undefined> {
  const shoppingKey = getShoppingKey(getState());
  const vehicleId = getDefaultVehicle(getState())?.catalogVehicleId;
  try {
    const categoryPage = await fetchNextShopCategories(category, vehicleId);
    return isWanted() ? { categoryPage, shoppingKey } : undefined;
  } catch {
    if (isWanted()) {
      goBack();
      showErrorAlert();
    }
    return undefined;
  }
}

/** Opens what a press on a category leads to: its shelf, or the next level. */
export async function pushNextScreen(
  navigation: ShopNavigation,
  route: ShopRoute,
  category: ShopCategory,
  setIsBusy: (isBusy: boolean) => void,
  goBack: () => void,
): Promise<void> {
  const { label: title, screenType, seoUrl } = category;
  const shopCategories = [...(route.params?.shopCategories ?? []), category];
  const { screen, extraData } = describeLevel(shopCategories);
  void trackScreen(screen, extraData);
  if (screenType === 'shelf') {
    navigation.navigate('Shelf', { title, shopCategories, seoUrl });
    return;
  }
  setIsBusy(true);
  const level = await readLevel(category, navigation.isFocused, goBack);
  if (level) navigation.push('Shop', { title, shopCategories, selectedCategory: category, ...level });
  setIsBusy(false);
}

/** Reads the level that is shown anew, for the vehicle of now. The first level is the same for all. */
export async function updateScreenProps(
  navigation: ShopNavigation,
  route: ShopRoute,
  setIsBusy: (isBusy: boolean) => void,
  goBack: () => void,
  isCurrent: () => boolean,
): Promise<void> {
  const { selectedCategory } = route.params ?? {};
  if (!selectedCategory) return;
  setIsBusy(true);
  const level = await readLevel(selectedCategory, () => isCurrent() && navigation.isFocused(), goBack);
  if (level) navigation.setParams(level);
  // Else a newer load goes on.
  if (isCurrent()) setIsBusy(false);
}
