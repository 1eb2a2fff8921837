import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { getState } from '@/core/store/storeAccess';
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

/** Reads what stands below a category, and shows it unless the customer has gone on meanwhile. */
async function readLevel(
  category: ShopCategory,
  catalogVehicleId: string | undefined,
  {
    isWanted,
    show,
    goBack,
  }: { isWanted: (key: string) => boolean; show: (level: Level) => void; goBack: () => void },
) {
  const shoppingKey = getShoppingKey(getState());
  try {
    const categoryPage = await fetchNextShopCategories(category, catalogVehicleId);
    if (isWanted(shoppingKey)) show({ categoryPage, shoppingKey });
  } catch {
    if (!isWanted(shoppingKey)) return;
    goBack();
    showErrorAlert();
  }
}

/** Opens what a press on a category leads to: its shelf, or the next level. */
export async function pushNextScreen(
  navigation: ShopNavigation,
  route: ShopRoute,
  category: ShopCategory,
  setIsBusy: (isBusy: boolean) => void,
  goBack: () => void,
  catalogVehicleId?: string,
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
  await readLevel(category, catalogVehicleId, {
    isWanted: navigation.isFocused,
    show: (level) => navigation.push('Shop', { title, shopCategories, selectedCategory: category, ...level }),
    goBack,
  });
  setIsBusy(false);
}

/** Reads the level that is shown anew, for the vehicle of now. The first level is the same for all. */
export async function updateScreenProps(
  navigation: ShopNavigation,
  route: ShopRoute,
  setIsBusy: (isBusy: boolean) => void,
  goBack: () => void,
  catalogVehicleId?: string,
): Promise<void> {
  const { selectedCategory, shopCategories } = route.params ?? {};
  if (!selectedCategory) return;
  setIsBusy(true);
  await readLevel(selectedCategory, catalogVehicleId, {
    // For another vehicle it is being read already.
    isWanted: (key) => navigation.isFocused() && key === getShoppingKey(getState()),
    show: (level) =>
      navigation.setParams({ title: selectedCategory.label, shopCategories, selectedCategory, ...level }),
    goBack,
  });
  setIsBusy(false);
}
