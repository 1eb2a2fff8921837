import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { screenDescriptors } from './screenDescriptors';

const shortNames: Record<string, string | undefined> = {
  [screenDescriptors.SEARCH_PRODUCTS_RESULT.name]: 'NewSearch',
  [screenDescriptors.SHELF_SCREEN.name]: 'Shelf',
  [screenDescriptors.PRODUCT_DETAILS_SCREEN.name]: 'PDP',
};

/** The ending of "Add_to_Cart_…" for what is added from the current screen. */
export function getCurrentScreenName(): string {
  const name = getCurrentScreen()?.name ?? '';
  return shortNames[name] ?? name;
}
