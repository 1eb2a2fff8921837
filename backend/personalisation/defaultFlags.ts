/** What the engine decides for everyone until a test or a person says otherwise. */
export const defaultFlags: Record<string, unknown> = {
  useACESEndpoints: true,
  useDealsFlow: true,
  useDealsBadgeWithoutVehicle: false,
  useSwapItems: true,
  useGCPVideosEndpoint: false,
  useBraintree: true,
  enableBraintreeInstallmentsMessaging: false,
  useBonusRewardsBadge: true,
  useBestSellerBadge: true,
  useRecommendedBadge: true,
  transitionPhase: false,
  isAcesHolvik: false,
};
