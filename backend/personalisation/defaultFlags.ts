/** The flags that the personalisation service returns until a test or a developer changes them. */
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
