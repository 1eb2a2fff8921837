import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ProductRoutes } from '@/navigation/routes';

export interface ProductPageProps {
  navigation: StackNavigationProp<ProductRoutes, 'ProductDetails'>;
  route: RouteProp<ProductRoutes, 'ProductDetails'>;
}
