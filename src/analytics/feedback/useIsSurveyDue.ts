import { useEffect, useState } from 'react';

/** True until the service says that no survey is due. Checks again whenever `isWaiting` ends. */
export function useIsSurveyDue(check: () => Promise<boolean>, isWaiting = false): boolean {
  const [isDue, setIsDue] = useState(true);

  useEffect(() => {
    if (isWaiting) return undefined;
    let isStale = false;
    const update = (answer: boolean) => {
      if (!isStale) setIsDue(answer);
    };
    check().then(update, () => update(false));
    return () => {
      isStale = true;
    };
  }, [check, isWaiting]);

  return isDue;
}
