import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { type HomeBlock, keepOrder } from '../state/homeBlocks';

/** The number of blocks that fill a phone's window. */
const VISIBLE_BLOCKS = 4;

const hasSameVisibleBlocks = (shown: readonly HomeBlock[], newest: readonly HomeBlock[]) =>
  Array.from({ length: VISIBLE_BLOCKS }).every((_, index) => shown[index]?.kind === newest[index]?.kind);

/** Returns the latest blocks, but delays a change that would move something the customer is looking at. */
export function useStableBlocks(newest: readonly HomeBlock[], isScrolled: boolean): readonly HomeBlock[] {
  const isFocused = useIsFocused();
  const [{ shown, source }, setBlocks] = useState({ shown: newest, source: newest });

  if (isScrolled) return shown;
  if (!isFocused) {
    if (shown !== newest) setBlocks({ shown: newest, source: newest });
  } else if (source !== newest) {
    const next = keepOrder(shown, newest);
    if (hasSameVisibleBlocks(shown, next)) setBlocks({ shown: next, source: newest });
  }
  return shown;
}
