import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ProductRoutes, RootRoutes } from '@/navigation/routes';

export interface ProductPageProps {
  navigation: StackNavigationProp<ProductRoutes & RootRoutes, 'ProductDetails'>;
  route: RouteProp<ProductRoutes, 'ProductDetails'>;
}
