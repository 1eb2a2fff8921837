import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { type RewardsIdProblem, validateRewardsId } from '../../api/checkRewardsId';

/** The id that a customer types instead of searching for it. It is kept while the other tab is open. */
export function useIdEntry(onFound: (rewardsId: string) => void) {
  const [runOne] = useOneAtATime();
  const [rewardsId, setRewardsId] = useState('');
  const [problem, setProblem] = useState<RewardsIdProblem>();
  const [isChecking, setIsChecking] = useState(false);
  return {
    isChecking,
    apply: () =>
      runOne(async () => {
        Keyboard.dismiss();
        setIsChecking(true);
        const newProblem = await validateRewardsId(rewardsId);
        setIsChecking(false);
        setProblem(newProblem);
        if (!newProblem) onFound(rewardsId);
      }),
    clearProblem: () => setProblem(undefined),
    /** For `RewardsManualInput`, which validates the id itself when it is submitted from the keyboard. */
    inputProps: {
      rewardsInitialValue: rewardsId,
      onChangeRewardsId: setRewardsId,
      errorState: problem,
      setIsLoading: setIsChecking,
      onApply: onFound,
    },
  };
}
