import { shallowEqual } from 'react-redux';
import { getMonetateFlags, type MonetateFlags } from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';

/** One flag of the personalisation service by its name, or several as an object. */
export function useMonetateFlag<Name extends string>(name: Name): MonetateFlags[Name];
export function useMonetateFlag<Name extends string>(names: readonly Name[]): Pick<MonetateFlags, Name>;
export function useMonetateFlag(wanted: string | readonly string[]): unknown {
  return useAppSelector((state) => {
    const flags = getMonetateFlags(state) ?? {};
    return typeof wanted === 'string'
      ? flags[wanted]
      : Object.fromEntries(wanted.map((name) => [name, flags[name]]));
  }, shallowEqual);
}

const flags = ['useACESEndpoints', 'transitionPhase', 'isAcesHolvik'] as const;

/** Whether vehicles come from the vehicle catalogue, and which of them it offers. */
export function useYmmeAcesFlags() {
  const { useACESEndpoints, transitionPhase, isAcesHolvik } = useMonetateFlag(flags);
  return { useACESEndpoints, isTransitionPhase: !!transitionPhase, isAcesHolvik: !!isAcesHolvik };
}
