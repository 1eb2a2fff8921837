import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** For a screen that reports its view each time that the customer comes to it: once, and as soon as it has its data. */
export function useReportVisit<Data>(
  data: Data | null | undefined | false,
  report: (data: Data) => void,
): void {
  const navigation = useNavigation();
  const isReported = useRef(false);
  const tell = useEffectEvent(() => {
    if (!data || isReported.current || !navigation.isFocused()) return;
    isReported.current = true;
    report(data);
  });
  useEffect(() => tell(), [data]);
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => tell()),
      navigation.addListener('blur', () => {
        isReported.current = false;
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);
}
