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

/** The next screen that is reported carries the error. */
function showErrorAlert(): void {
  setAnalyticsError(MESSAGE);
  void awaitAlert('Kestrova', MESSAGE);
}

export type ShopNavigation = StackNavigationProp<ShopRoutes, 'Shop'>;
export type ShopRoute = RouteProp<ShopRoutes, 'Shop'>;

/** How a level names itself to analytics. */
export function describeLevel(shopCategories: readonly ShopCategory[] = []) {
  const labels = shopCategories.map(({ label }) => label);
  return SCREENS.createShopScreenInfo(labels, labels[0]);
}

/** What stands below a category, for the vehicle of this moment. */
async function readLevel(category: ShopCategory) {
  const shoppingKey = getShoppingKey(getState());
  const vehicleId = getDefaultVehicle(getState())?.catalogVehicleId;
  return { categoryPage: await fetchNextShopCategories(category, vehicleId), shoppingKey };
}

function leaveAfterFailure(goBack: () => void) {
  goBack();
  showErrorAlert();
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
  try {
    const level = await readLevel(category);
    // Else the customer has gone on.
    if (navigation.isFocused())
      navigation.push('Shop', { title, shopCategories, selectedCategory: category, ...level });
  } catch {
    if (navigation.isFocused()) leaveAfterFailure(goBack);
  }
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
  try {
    const level = await readLevel(selectedCategory);
    if (isCurrent()) navigation.setParams(level);
  } catch {
    // Who is elsewhere hears of it here, unless another level is wanted by then.
    leaveScreen(navigation, () => isCurrent() && leaveAfterFailure(goBack));
  }
  // Else a newer load goes on.
  if (isCurrent()) setIsBusy(false);
}
