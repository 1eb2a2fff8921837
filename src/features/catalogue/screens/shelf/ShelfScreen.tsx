import type { StackScreenProps } from '@react-navigation/stack';
import type { ProductRoutes } from '@/navigation/routes';
import { ProductList } from '../../components/product-list/ProductList';
import { useShelf } from './useShelf';

export type ShelfProps = StackScreenProps<ProductRoutes, 'Shelf'>;

const Shelf = (props: ShelfProps) => <ProductList {...useShelf(props)} />;

/** The parts of a category, of a brand or of a search that has led here. Another path under the same title is a new shelf. */
export const ShelfScreen = (props: ShelfProps) => <Shelf key={props.route.params.seoUrl} {...props} />;
