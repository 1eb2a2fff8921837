/** The address of the same product picture in another size. */
export const getImageUrl = (url: string, size = 6): string => url.replace('image/2', `image/${size}`);
