import { useEffect, useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { toFailureText } from '@/analytics/reporting/toFailureText';
import { addScreenReaderListener, isScreenReaderEnabled } from '@/platform/screen-reader';

export function useScreenReaderEnabled(): boolean {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    const removeListener = addScreenReaderListener(setIsEnabled);
    isScreenReaderEnabled()
      .then(setIsEnabled)
      .catch((error) => notifyAboutError(`useScreenReaderEnabled: ${toFailureText(error)}`));
    return removeListener;
  }, []);
  return isEnabled;
}
