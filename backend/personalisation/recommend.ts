import type { Origins } from '../server/origins';
import { isSamePosition, isSureToFit } from '../world/catalogue/fitment';
import { findProduct } from '../world/catalogue/products';
import { stockOnline } from '../world/catalogue/stock';
import type { Product, Vehicle, World } from '../world/types';

const MAX_ITEMS = 10;

/** Popular parts, one of each kind. The carousel adds them to the cart with one tap, so they must fit. */
const choose = ({ products }: World, vehicle?: Vehicle, viewed?: Product) => {
  const chosen = new Map<Product['shelf'], Product>();
  for (const product of products) {
    const { shelf } = product;
    if (!shelf.partType.popular || shelf === viewed?.shelf || chosen.has(shelf)) continue;
    if (!isSamePosition(product.position, viewed?.position)) continue;
    if (isSureToFit(product, vehicle) && stockOnline(product) > 0) chosen.set(shelf, product);
    if (chosen.size === MAX_ITEMS) break;
  }
  return [...chosen.values()];
};

/** The parts of a carousel. On a product page, it shows other kinds of parts. */
export const recommend = (world: World, { pictures, web }: Origins, vehicle?: Vehicle, viewedSku = '') => ({
  component: viewedSku ? 'Customers also bought' : 'Recommended for you',
  items: choose(world, vehicle, findProduct(viewedSku)).map(({ sku, title, path }) => ({
    id: sku,
    title,
    imageLink: `${pictures}/image/2/${sku}`,
    link: `${web}${path}`,
    recToken: `rec-${sku}`,
  })),
});
