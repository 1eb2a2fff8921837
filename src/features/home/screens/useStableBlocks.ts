import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { type HomeBlock, keepOrder } from '../state/homeBlocks';

/** The number of blocks that fill a phone's window. */
const VISIBLE_BLOCKS = 4;

const hasSameVisibleBlocks = (shown: readonly HomeBlock[], newBlocks: readonly HomeBlock[]) =>
  Array.from({ length: VISIBLE_BLOCKS }).every((_, index) => shown[index]?.kind === newBlocks[index]?.kind);

/** Returns the latest blocks, but delays a change that would move something the customer is looking at. */
export function useStableBlocks(newBlocks: readonly HomeBlock[], isScrolled: boolean): readonly HomeBlock[] {
  const isFocused = useIsFocused();
  const [{ shown, source }, setBlocks] = useState({ shown: newBlocks, source: newBlocks });

  if (isScrolled) return shown;
  if (!isFocused) {
    if (shown !== newBlocks) setBlocks({ shown: newBlocks, source: newBlocks });
  } else if (source !== newBlocks) {
    const next = keepOrder(shown, newBlocks);
    if (hasSameVisibleBlocks(shown, next)) setBlocks({ shown: next, source: newBlocks });
  }
  return shown;
}
