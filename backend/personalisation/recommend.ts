import type { Origins } from '../server/origins';
import type { World } from '../world/types';

/** What a carousel shows: other things than the one that is looked at. */
export const recommend = ({ products }: World, { pictures }: Origins, viewedSku?: string) => ({
  component: viewedSku ? 'Customers also bought' : 'Recommended for you',
  items: products
    .filter(({ sku }) => sku !== viewedSku)
    .slice(0, 10)
    .map(({ sku, title, path }) => ({
      id: sku,
      title,
      imageLink: `${pictures}/image/2/${sku}`,
      link: path,
      recToken: `rec-${sku}`,
    })),
});
