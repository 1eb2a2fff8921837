/** The address of the same product picture in another size. */
export const getImageUrl = (url: string, size = 6): string => url.replace('image/2', `image/${size}`);

/** The shelf that a product stands on, by the address of its page: "/brakes/parking-brake/p/…". */
export const getShelfPath = (productPath: string): string => productPath.replace(/\/p(\/.*)?$/, '');
