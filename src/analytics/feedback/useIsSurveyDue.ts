import { useEffect, useState } from 'react';

/** True until the service has said otherwise. While waiting, it isn't asked; after that it is asked anew. */
export function useIsSurveyDue(check: () => Promise<boolean>, isWaiting = false): boolean {
  const [isDue, setIsDue] = useState(true);

  useEffect(() => {
    if (isWaiting) return undefined;
    let isOvertaken = false;
    const settle = (answer: boolean) => {
      if (!isOvertaken) setIsDue(answer);
    };
    check().then(settle, () => settle(false));
    return () => {
      isOvertaken = true;
    };
  }, [check, isWaiting]);

  return isDue;
}
