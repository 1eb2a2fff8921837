import { useEffect, useState } from 'react';
import { serializeError } from '@/analytics/reporting/errorText';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { addScreenReaderListener, isScreenReaderEnabled } from '@/platform/screen-reader';

export function useScreenReaderEnabled(): boolean {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    const removeListener = addScreenReaderListener(setIsEnabled);
    isScreenReaderEnabled()
      .then(setIsEnabled)
      .catch((error) => notifyAboutError(`useScreenReaderEnabled: ${serializeError(error)}`));
    return removeListener;
  }, []);
  return isEnabled;
}
