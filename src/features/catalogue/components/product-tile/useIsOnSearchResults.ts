import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Distinguishes search results from shelves, for analytics and test ids. Reads the route, because the current screen is
 * set only after the first tiles have rendered.
 */
export const useIsOnSearchResults = (): boolean =>
  useContext(NavigationRouteContext)?.name === 'ProductSearchResults';
