import { useEffect, useState } from 'react';
import { toFailureText } from '@/analytics/reporting/failureTexts';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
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
