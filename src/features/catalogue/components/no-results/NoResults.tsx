import type { ViewProps } from 'react-native';
import { NoAvailableProduct } from './NoAvailableProduct';
import { NoSearchResults } from './NoSearchResults';

/** Shown instead of an empty list. */
export const NoResults = ({ searchText, ...others }: ViewProps & { searchText?: string }) =>
  searchText ? <NoSearchResults {...others} searchText={searchText} /> : <NoAvailableProduct {...others} />;
