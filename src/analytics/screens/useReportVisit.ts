import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** For a screen that reports its view each time that the customer comes to it: once, and as soon as it has its data. */
export function useReportVisit<Data>(
  data: Data | null | undefined | false,
  report: (data: Data) => void,
): void {
  const isFocused = useIsFocused();
  const isReported = useRef(false);
  const tell = useEffectEvent(report);
  useEffect(() => {
    if (!isFocused) isReported.current = false;
    else if (data && !isReported.current) {
      isReported.current = true;
      tell(data);
    }
  }, [isFocused, data]);
}
