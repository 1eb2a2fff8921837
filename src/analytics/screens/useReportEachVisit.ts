import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Reports a screen's view once for each visit, as soon as the data is there. */
export function useReportEachVisit<Data>(
  data: Data | null | undefined | false,
  report: (data: Data) => void,
): void {
  const navigation = useNavigation();
  const isReported = useRef(false);
  const reportOnce = useEffectEvent(() => {
    if (!data || isReported.current || !navigation.isFocused()) return;
    isReported.current = true;
    report(data);
  });
  useEffect(() => reportOnce(), [data]);
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => reportOnce()),
      navigation.addListener('blur', () => {
        isReported.current = false;
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);
}
