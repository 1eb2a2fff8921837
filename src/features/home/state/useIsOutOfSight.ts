import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { appNavigationContainerRef } from '@/navigation/navigationRef';

/** By then the next screen has come. */
const LONGEST_TRANSITION_MS = 600;

const isBehindSheet = () => !!appNavigationContainerRef.getCurrentRoute()?.name.endsWith('BottomSheet');

/** Whether the customer sees nothing of the screen: it stays in sight while the next one comes, and behind a sheet. */
export function useIsOutOfSight(): boolean {
  const isFocused = useIsFocused();
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    if (isFocused) return undefined;
    const timer = setTimeout(() => setIsCovered(!isBehindSheet()), LONGEST_TRANSITION_MS);
    return () => {
      clearTimeout(timer);
      setIsCovered(false);
    };
  }, [isFocused]);
  return isCovered && !isFocused;
}
