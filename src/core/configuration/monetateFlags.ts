/** The personalisation service's flags for this device. It may send any type, so check only whether a value is truthy. */
export interface MonetateFlags {
  /** True after the first answer or failure. The first catalogue requests wait for it. */
  initialized?: boolean;
  /** The newer back end serves vehicles, catalogue and products. */
  useACESEndpoints?: boolean;
  useDealsFlow?: boolean;
  useDealsBadgeWithoutVehicle?: boolean;
  useSwapItems?: boolean;
  useGCPVideosEndpoint?: boolean;
  useBraintree?: boolean;
  enableBraintreeInstallmentsMessaging?: boolean;
  useBonusRewardsBadge?: boolean;
  useBestSellerBadge?: boolean;
  useRecommendedBadge?: boolean;
  transitionPhase?: boolean;
  isAcesHolvik?: boolean;
  [name: string]: unknown;
}

export const initialState: MonetateFlags = {};

export const SET_MONETATE_FLAGS_STATE = 'trelapp/monetateFlags/SET_MONETATE_FLAGS_STATE';

export const setMonetateFlagsState = (flags: MonetateFlags) =>
  ({ type: SET_MONETATE_FLAGS_STATE, payload: { ...flags, initialized: true } }) as const;

/** A flag keeps its value until a later answer contains it again. */
export const monetateFlagsReducer = (
  state = initialState,
  action: ReturnType<typeof setMonetateFlagsState>,
): MonetateFlags => (action.type === SET_MONETATE_FLAGS_STATE ? { ...state, ...action.payload } : state);

interface Root {
  monetateFlags: MonetateFlags;
}
export const getMonetateFlags = (state: Root) => state.monetateFlags;
export const getMonetateFlagsInitialized = (state: Root) => state.monetateFlags.initialized || false;
export const getACESEndpointsEnabled = (state: Root) => state.monetateFlags.useACESEndpoints;
export const getDealsFlowEnabled = (state: Root) => state.monetateFlags.useDealsFlow;
export const getDealsBadgeWithoutVehicleEnabled = (state: Root) =>
  state.monetateFlags.useDealsBadgeWithoutVehicle;
export const getSwapDealsEnabled = (state: Root) => state.monetateFlags.useSwapItems || false;
export const getGCPVideosEndpointEnabled = (state: Root) => state.monetateFlags.useGCPVideosEndpoint || false;
export const getMonetateBraintree = (state: Root) => state.monetateFlags.useBraintree;
export const getBraintreeInstallmentsEnabled = (state: Root) =>
  state.monetateFlags.enableBraintreeInstallmentsMessaging || false;
export const getBonusRewardsBadge = (state: Root) => state.monetateFlags.useBonusRewardsBadge;
export const getBestSellerBadge = (state: Root) => state.monetateFlags.useBestSellerBadge;
export const getRecommendedBadge = (state: Root) => state.monetateFlags.useRecommendedBadge;
