import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { setAnalyticsError } from '@/analytics/reporting/screenState';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { ShopRoutes } from '@/navigation/routes';
import { fetchNextShopCategories } from '../../api/shopCategoriesApi';
import type { ShopCategory } from '../../state/shopCategoriesSlice';

const MESSAGE = 'Something went wrong. Please try again later';

/** `setAnalyticsError` adds the error to the next screen view. */
function showErrorAlert(): void {
  setAnalyticsError(MESSAGE);
  void awaitAlert('Kestrova', MESSAGE);
}

export type ShopNavigation = StackNavigationProp<ShopRoutes, 'Shop'>;
export type ShopRoute = RouteProp<ShopRoutes, 'Shop'>;

/** The analytics data of a level. */
export function getLevelScreenInfo(shopCategories: readonly ShopCategory[] = []) {
  const labels = shopCategories.map(({ label }) => label);
  return SCREENS.createShopScreenInfo(labels, labels[0]);
}

/** Loads the level below a category for the current vehicle. */
async function readLevel(category: ShopCategory) {
  const shoppingKey = getShoppingKey(getState());
  const vehicleId = getDefaultVehicle(getState())?.catalogVehicleId;
  return { categoryPage: await fetchNextShopCategories(category, vehicleId), shoppingKey };
}

function leaveAfterFailure(goBack: () => void) {
  goBack();
  showErrorAlert();
}

/** Opens a category: its shelf or the next level. */
export async function pushNextScreen(
  navigation: ShopNavigation,
  route: ShopRoute,
  category: ShopCategory,
  setIsBusy: (isBusy: boolean) => void,
  goBack: () => void,
): Promise<void> {
  const { label: title, screenType, seoUrl } = category;
  const shopCategories = [...(route.params?.shopCategories ?? []), category];
  const { screen, extraData } = getLevelScreenInfo(shopCategories);
  void trackScreen(screen, extraData);
  if (screenType === 'shelf') {
    navigation.navigate('Shelf', { title, shopCategories, seoUrl });
    return;
  }
  setIsBusy(true);
  try {
    const level = await readLevel(category);
    // Doesn't open anything if the customer has left the screen meanwhile.
    if (navigation.isFocused())
      navigation.push('Shop', { title, shopCategories, selectedCategory: category, ...level });
  } catch {
    if (navigation.isFocused()) leaveAfterFailure(goBack);
  }
  setIsBusy(false);
}

/** Loads the current level again for a new vehicle. The first level is the same for all vehicles. */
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
  try {
    const level = await readLevel(selectedCategory);
    if (isCurrent()) navigation.setParams(level);
  } catch {
    // `leaveScreen` waits until the customer returns. By then a newer load may have replaced this one.
    leaveScreen(navigation, () => isCurrent() && leaveAfterFailure(goBack));
  }
  // If it isn't current, a newer load is still running.
  if (isCurrent()) setIsBusy(false);
}
