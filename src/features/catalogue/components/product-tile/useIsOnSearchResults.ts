import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Reports and tests tell the tiles of a search from those of a shelf. By the route, as the screen reports itself only
 * after its first tiles are there.
 */
export const useIsOnSearchResults = (): boolean =>
  useContext(NavigationRouteContext)?.name === 'ProductSearchResults';
