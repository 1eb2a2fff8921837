import { useMonetateFlag } from './useMonetateFlag';

const flags = ['useACESEndpoints', 'transitionPhase', 'isAcesHolvik'] as const;

/** Whether vehicles come from the vehicle catalogue, and which of them it offers. */
export function useYmmeAcesFlags() {
  const { useACESEndpoints, transitionPhase, isAcesHolvik } = useMonetateFlag(flags);
  return { useACESEndpoints, isTransitionPhase: !!transitionPhase, isAcesHolvik: !!isAcesHolvik };
}
