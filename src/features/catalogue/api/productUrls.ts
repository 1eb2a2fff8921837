/** The URL of a product picture in another size. */
export const getImageUrl = (url: string, size = 6): string => url.replace('image/2', `image/${size}`);

/** Returns the path of the product's shelf. Product paths look like "/brakes/parking-brake/p/…". */
export const getShelfPath = (productPath: string): string => productPath.replace(/\/p(\/.*)?$/, '');
