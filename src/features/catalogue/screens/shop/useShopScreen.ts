import { useCallback, useMemo, useState } from 'react';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { useIsFirstRouteInParent } from '@/components/kv-mobile-components/hooks/useIsFirstRouteInParent';
import { FALLBACK_CATEGORIES, LOADING_TAGS } from '@/core/constants';
import { useLoadForShopping } from '@/core/shopping/useLoadForShopping';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { leaveScreen } from '@/navigation/leaveScreen';
import { useLinking } from '@/navigation/screen-links/openScreenLink';
import type { ShopCategory } from '../../state/shopCategoriesSlice';
import { useRetryCategories } from '../../state/useRetryCategories';
import {
  getLevelScreenInfo,
  pushNextScreen,
  type ShopNavigation,
  type ShopRoute,
  updateScreenProps,
} from './shopLevels';

const orFallback = <Category>(categories: Category[] | null) =>
  categories?.length ? categories : FALLBACK_CATEGORIES;

/** The data of a level, and the action for a press on a category. */
export function useShopScreen({ navigation, route }: { navigation: ShopNavigation; route: ShopRoute }) {
  const { categoryPage, selectedCategory, shopCategories, shoppingKey, screenLink } = route.params ?? {};
  const isRoot = useIsFirstRouteInParent();
  const vehicle = useAppSelector(getDefaultVehicle);
  const { allCategories, popularCategories } = useAppSelector((state) => state.shopCategories);
  const isSavingVehicle = useIsLoading(LOADING_TAGS.GLOBAL_PROFILE_UPDATE);
  const [isBusy, setIsBusy] = useState(false);
  // The first level has nothing to go back to.
  const goBack = useCallback(() => !isRoot && leaveScreen(navigation), [isRoot, navigation]);

  useCurrentScreenOnReturn(
    useMemo(() => getLevelScreenInfo(shopCategories).screen, [shopCategories]),
    true,
  );

  // Built-in categories show until the real ones have loaded.
  useRetryCategories(isRoot);

  useLoadForShopping(
    (isCurrent) => updateScreenProps(navigation, route, setIsBusy, goBack, isCurrent),
    shoppingKey,
  );

  const onPressCategory = useCallback(
    (category: ShopCategory) => pushNextScreen(navigation, route, category, setIsBusy, goBack),
    [navigation, route, goBack],
  );
  useLinking(screenLink, {
    navigation,
    setLinkingLoading: setIsBusy,
    requestNextScreenPush: onPressCategory,
  });

  return {
    isRoot,
    vehicle,
    isBusy: isBusy || isSavingVehicle,
    isEmpty: !isRoot && !isBusy && !categoryPage?.refinements.length,
    categories: isRoot ? orFallback(allCategories) : categoryPage?.refinements,
    popularCategories: isRoot ? orFallback(popularCategories) : categoryPage?.popularRefinements,
    selectedCategory: isRoot ? undefined : selectedCategory?.label,
    onPressCategory,
  };
}
