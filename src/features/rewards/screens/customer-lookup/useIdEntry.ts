import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { type RewardsIdProblem, validateRewardsId } from '../../api/checkRewardsId';

/** The id that a customer types instead of looking it up. It outlives a visit of the other tab. */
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
        const found = await validateRewardsId(rewardsId);
        setIsChecking(false);
        setProblem(found);
        if (!found) onFound(rewardsId);
      }),
    forgetProblem: () => setProblem(undefined),
    /** Of the `RewardsManualInput`, which also checks what is sent by the keyboard. */
    inputProps: {
      rewardsInitialValue: rewardsId,
      onChangeRewardsId: setRewardsId,
      errorState: problem,
      setIsLoading: setIsChecking,
      onApply: onFound,
    },
  };
}
