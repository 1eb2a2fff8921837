import { useEffect, useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { oneTrustInitialized } from '@/core/store/appSlice';
import { useAppSelector } from '@/core/store/hooks';
import { OneTrust } from '@/platform/vendors/oneTrust';

/** Whether the customer is still to be asked for their consents, by the rules of where they are. */
export function useShouldShowOneTrust(): boolean {
  const isStarted = useAppSelector(oneTrustInitialized);
  const [shouldShow, setShouldShow] = useState(false);
  useEffect(() => {
    if (isStarted) OneTrust.shouldShowBanner().then(setShouldShow, notifyAboutError);
  }, [isStarted]);
  return shouldShow;
}
