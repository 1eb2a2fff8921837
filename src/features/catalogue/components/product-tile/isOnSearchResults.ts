import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { screenDescriptors } from '@/analytics/screens/screenDescriptors';

/** Reports and tests tell the tiles of a search from those of a shelf. */
export const isOnSearchResults = () =>
  getCurrentScreen()?.pageType === screenDescriptors.SEARCH_PRODUCTS_RESULT.pageType;
