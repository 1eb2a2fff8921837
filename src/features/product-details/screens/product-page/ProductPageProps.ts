/*
 * Names the navigation props that the product details route receives.
 */
import type { InnerScreenProps, ProductRoutes } from '@/navigation/routes';

export type ProductPageProps = InnerScreenProps<ProductRoutes, 'ProductDetails'>;
