import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { screenDescriptors } from './screenDescriptors';

const shortNames: Record<string, string | undefined> = {
  [screenDescriptors.SEARCH_PRODUCTS_RESULT.name]: 'NewSearch',
  [screenDescriptors.SHELF_SCREEN.name]: 'Shelf',
  [screenDescriptors.PRODUCT_DETAILS_SCREEN.name]: 'PDP',
};

/** The ending of the event "Add_to_Cart_…" for products that are added on the current screen. */
export function getCurrentScreenName(): string {
  const name = getCurrentScreen()?.name ?? '';
  return shortNames[name] ?? name;
}
