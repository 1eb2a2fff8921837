import { useEffect, useEffectEvent } from 'react';
import { addBackListener } from '.';

/** While `active` is true, a press does this and nothing else. */
export function useBackListener(onBack: () => void, active = true): void {
  const press = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => (active ? addBackListener(() => press()) : undefined), [active]);
}
