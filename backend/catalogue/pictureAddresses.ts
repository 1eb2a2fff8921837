import type { Origins } from '../server/origins';
import { toPath } from '../world/catalogue/categories';
import { paintFor } from '../world/pictures/vehicleBodies';
import type { PictureName } from '../world/pictures/pictures';
import type { Product } from '../world/types';
import type { Body } from '../world/vehicles/makeTable';

/** Bottles and cans have no box. */
const comesInBox = ({ shelf }: Product) => !shelf.path.startsWith('/chemicals');

/**
 * The addresses of a product's pictures, the main one first. "image/2" is the small size, "image/6" the large one.
 */
export const productPictures = (product: Product, { pictures }: Origins) =>
  ['', ...(comesInBox(product) ? ['-box'] : [])].map(
    (view) => `${pictures}/${product.partNumber}/image/2/${product.sku}${view}`,
  );

export const vehiclePicture = (body: Body, color: string | undefined, { pictures }: Origins) =>
  `${pictures}/vehicles/${toPath(body)}/${paintFor(color)}.svg`;

// For a large picture, the app replaces "2.image" by "8.image".

export const diagramPicture = (name: PictureName, { pictures }: Origins) =>
  `${pictures}/diagrams/${name}/2.image`;

/** A vehicle with a mark at the place of a part. */
export const locationPicture = (body: Body, [x, y]: [number, number], { pictures }: Origins) =>
  `${pictures}/locations/${toPath(body)}/${x}/${y}/2.image`;
