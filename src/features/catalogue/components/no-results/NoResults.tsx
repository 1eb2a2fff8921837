import type { ViewProps } from 'react-native';
import { NoAvailableProduct } from './NoAvailableProduct';
import { NoSearchResults } from './NoSearchResults';

/** In place of a list in which there is nothing. */
export const NoResults = ({ searchText, ...others }: ViewProps & { searchText?: string }) =>
  searchText ? <NoSearchResults {...others} searchText={searchText} /> : <NoAvailableProduct {...others} />;
