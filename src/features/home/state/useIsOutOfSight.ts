import { useIsFocused } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { appNavigationContainerRef } from '@/navigation/navigationRef';

/** By then the next screen has come. */
const LONGEST_TRANSITION_MS = 600;

/** Sheets and questions keep the screen below them. */
function isSeeThrough() {
  const options: StackNavigationOptions | undefined = appNavigationContainerRef.getCurrentOptions();
  return options?.detachPreviousScreen === false;
}

/** Whether the customer sees nothing of the screen: it stays in sight while the next one comes, and behind a sheet. */
export function useIsOutOfSight(): boolean {
  const isFocused = useIsFocused();
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    if (isFocused) return undefined;
    const timer = setTimeout(() => setIsCovered(!isSeeThrough()), LONGEST_TRANSITION_MS);
    return () => {
      clearTimeout(timer);
      setIsCovered(false);
    };
  }, [isFocused]);
  return isCovered && !isFocused;
}
