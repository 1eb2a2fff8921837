/** The shelf that a product stands on, by the address of its page: "/brakes/parking-brake/p/…". */
export const getShelfPath = (productPath: string): string => productPath.replace(/\/p(\/.*)?$/, '');
