import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { OneTrust } from '@/platform/vendors/oneTrust';
import { oneTrustInitialized } from './appStatusSelectors';

interface DomainInfo {
  RuleSet?: { Global?: boolean; States?: { us?: string[] } }[];
  regionCode?: string;
}

function hasRules({ RuleSet: rules = [], regionCode = '' }: DomainInfo): boolean {
  if (rules.length === 1 && rules[0]?.Global) return true;
  const states = rules.flatMap(({ States }) => States?.us ?? []);
  return states.some((state) => state.toLowerCase() === regionCode.toLowerCase());
}

/** Whether the law where the customer is gives a say in what is collected. False until that is known. */
export function useOneTrustEnabledForRegion(): boolean {
  const isStarted = useAppSelector(oneTrustInitialized);
  const [isEnabled, setIsEnabled] = useState(false);

  useEffect(() => {
    if (!isStarted) return;
    OneTrust.getDomainInfo()
      .then((info) => setIsEnabled(hasRules(JSON.parse(info) as DomainInfo)))
      .catch(() => {});
  }, [isStarted]);

  return isEnabled;
}
