import { shallowEqual } from 'react-redux';
import { getMonetateFlags, type MonetateFlags } from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';

/** Returns one flag of the personalization service, or an object with several. */
export function useMonetateFlag<Name extends string>(name: Name): MonetateFlags[Name];
export function useMonetateFlag<Name extends string>(names: readonly Name[]): Pick<MonetateFlags, Name>;
export function useMonetateFlag(names: string | readonly string[]): unknown {
  return useAppSelector((state) => {
    const flags = getMonetateFlags(state) ?? {};
    return typeof names === 'string'
      ? flags[names]
      : Object.fromEntries(names.map((name) => [name, flags[name]]));
  }, shallowEqual);
}

const flags = ['useACESEndpoints', 'transitionPhase', 'isAcesHolvik'] as const;

/** The flags for the vehicle catalogue. */
export function useYmmeAcesFlags() {
  const { useACESEndpoints, transitionPhase, isAcesHolvik } = useMonetateFlag(flags);
  return { useACESEndpoints, isTransitionPhase: !!transitionPhase, isAcesHolvik: !!isAcesHolvik };
}
