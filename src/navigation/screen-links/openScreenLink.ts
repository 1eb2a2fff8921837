/*
 * Turns a link into steps on the shop's stack. The hook useLinking hands the link from the route's
 * parameter to openScreenLink, which shows the overlay, clears that parameter and lets open choose
 * the step by the link's type. Destinations open directly above the first screen, because the
 * stack is popped before anything is pushed.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import type { ShopCategory } from '@/features/catalogue/state/shopCategoriesSlice';
import { handleCategorySearch } from '@/features/search/state/searchRouting';
import type { ShopRoutes } from '../routes';
import { DESTINATIONS, type ScreenLink } from './screenLink';

interface ScreenLinkSettings {
  navigation: StackNavigationProp<ShopRoutes, 'Shop'>;
  /** Shows a loading overlay. */
  setLinkingLoading: (isBusy: boolean) => void;
  /** Opens the next level of the categories. */
  requestNextScreenPush: (category: ShopCategory) => Promise<void>;
}

function popToTop(navigation: ScreenLinkSettings['navigation']) {
  if (navigation.getState().routes.length > 1) navigation.popToTop();
}

async function openCategory(
  id: string,
  { navigation, requestNextScreenPush }: ScreenLinkSettings,
): Promise<void> {
  const { routes, index } = navigation.getState();
  // The first route carries the loaded categories, and the second tells which category is open
  // above it.
  const [top, second] = routes.map(({ params }) => params as ShopRoutes['Shop']);
  const refinements = top?.categoryPage?.refinements;
  if (!refinements) return;
  // Only index 1 counts: with a further screen on top, the category is open but hidden.
  if (index === 1 && second?.selectedCategory?.id === id) return;
  popToTop(navigation);
  const category = refinements.find((refinement) => refinement.id === id);
  // An id that isn't among the refinements ends at the first screen, since the stack is already
  // popped.
  if (category) await requestNextScreenPush(category);
}

async function open(link: ScreenLink, settings: ScreenLinkSettings): Promise<void> {
  const { navigation } = settings;
  if (link.type === DESTINATIONS.SHOP_TAB_CATEGORY)
    return openCategory(link.payload.selectedCategoryId, settings);

  popToTop(navigation);
  if (link.type === DESTINATIONS.CATEGORY) await handleCategorySearch({ payload: link.payload });
  if (link.type === DESTINATIONS.SHELF_SCREEN) navigation.push('Shelf', link.payload);
  if (link.type === DESTINATIONS.PRODUCT_DETAILS) navigation.push('ProductDetails', link.payload);
}

/** Opens the link's destination in the shop tab. */
export async function openScreenLink(link: ScreenLink, settings: ScreenLinkSettings): Promise<void> {
  if (!link.payload) return;
  settings.setLinkingLoading(true);
  // Without this, the same link would open again.
  settings.navigation.setParams({ screenLink: undefined });
  try {
    await open(link, settings);
  } finally {
    // Runs after a failure too, so the overlay can't stay; the error still reaches the caller.
    settings.setLinkingLoading(false);
  }
}

/** For the shop's category screen: opens the link in its parameter `screenLink`, each one only once. */
export function useLinking(screenLink: ScreenLink = {}, settings: ScreenLinkSettings): void {
  const { type, payload } = screenLink;
  // Reads the latest link and settings without making them dependencies, so a new settings object
  // alone doesn't open anything.
  const openLink = useEffectEvent(() => {
    openScreenLink(screenLink, settings).catch(notifyAboutError);
  });
  // Clearing the parameter changes both values to undefined and runs this again, which ends at the
  // payload check.
  useEffect(() => openLink(), [type, payload]);
}
