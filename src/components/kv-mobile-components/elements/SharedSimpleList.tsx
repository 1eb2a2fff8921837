/*
 * A `FlatList` that takes its keys from the items' `id`.
 */
import { FlatList, type FlatListProps } from 'react-native';

/**
 * `keyExtractor` comes after the spread, so one in the props has no effect.
 */
const SharedSimpleList = <Item extends { id: string | number }>(props: FlatListProps<Item>) => (
  <FlatList {...props} keyExtractor={({ id }) => String(id)} />
);

export default SharedSimpleList;
