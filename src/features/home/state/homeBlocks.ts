/** The parts of Home, in the order in which they stand below each other. */
export type HomeBlock = {
  kind: 'user' | 'savings' | 'store' | 'vehicle' | 'categories' | 'recommendations' | 'feedback';
};

const toBlock = (kind: HomeBlock['kind']): HomeBlock => ({ kind });

/** Home as the app itself lays it out. A customer without a store is asked for one before anything else. */
export const getFixedLayout = (hasStore: boolean): HomeBlock[] => {
  const places = hasStore ? (['vehicle', 'store'] as const) : (['store', 'vehicle'] as const);
  return (['user', 'savings', ...places, 'categories', 'recommendations', 'feedback'] as const).map(toBlock);
};
