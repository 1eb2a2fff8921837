import { useEffect, useEffectEvent } from 'react';
import { addBackListener } from '.';

/** While `active`, a press of the back button only calls `onBack`. */
export function useBackListener(onBack: () => void, active = true): void {
  const press = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => (active ? addBackListener(() => press()) : undefined), [active]);
}
