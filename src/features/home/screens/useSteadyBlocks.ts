import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { type HomeBlock, keepPlaces } from '../state/homeBlocks';

/** So many blocks fill the window of a phone. */
const IN_SIGHT = 4;

const isSameInSight = (shown: readonly HomeBlock[], newest: readonly HomeBlock[]) =>
  Array.from({ length: IN_SIGHT }).every((_, index) => shown[index]?.kind === newest[index]?.kind);

/** The newest blocks, as soon as nothing moves by it that the customer is looking at, or will find again. */
export function useSteadyBlocks(newest: readonly HomeBlock[], isScrolled: boolean): readonly HomeBlock[] {
  const isFocused = useIsFocused();
  const [{ shown, source }, setBlocks] = useState({ shown: newest, source: newest });

  if (isScrolled) return shown;
  if (!isFocused) {
    if (shown !== newest) setBlocks({ shown: newest, source: newest });
  } else if (source !== newest) {
    const next = keepPlaces(shown, newest);
    if (isSameInSight(shown, next)) setBlocks({ shown: next, source: newest });
  }
  return shown;
}
