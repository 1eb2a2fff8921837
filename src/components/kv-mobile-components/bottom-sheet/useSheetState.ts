import type BottomSheet from '@gorhom/bottom-sheet';
import { type RefObject, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreSecondTap } from '@/platform/press/doubleTap';

interface SheetStateOptions {
  onClose?: () => void;
  /** The sheet rises by itself as soon as it is drawn. */
  opensAtOnce?: boolean;
}

/** It is "opening" as long as nobody has seen it. */
type Phase = 'unused' | 'opening' | 'open' | 'closed';

const INSISTING_MS = 100;

/**
 * Whether a sheet is open, from its first move upwards until it has gone. It is read from where the sheet is: the
 * widget doesn't report moves that were interrupted, and the back button would go on closing a sheet that has gone.
 */
export function useSheetState(
  sheet: RefObject<BottomSheet | null>,
  { onClose, opensAtOnce = false }: SheetStateOptions = {},
) {
  const animatedIndex = useSharedValue(-1);
  const [phase, setPhase] = useState<Phase>(opensAtOnce ? 'opening' : 'unused');
  const newest = useRef(phase);
  const enter = useCallback((next: Phase) => {
    newest.current = next;
    setPhase(next);
  }, []);
  const isUp = useRef(false);
  const insisting = useRef<ReturnType<typeof setInterval>>(undefined);
  useEffect(() => () => clearInterval(insisting.current), []);

  /** While it is being measured, the widget may miss what it is told, as on a busy phone. So it is told until it moves. */
  const insist = useCallback(
    (isToRise: boolean) => {
      const tell = () => (isToRise ? sheet.current?.expand() : sheet.current?.close());
      tell();
      clearInterval(insisting.current);
      if (isUp.current !== isToRise) insisting.current = setInterval(tell, INSISTING_MS);
    },
    [sheet],
  );

  const expand = useCallback(() => {
    if (newest.current !== 'open') enter('opening');
    insist(true);
  }, [enter, insist]);

  const close = useCallback(() => {
    ignoreSecondTap();
    insist(false);
    if (newest.current === 'opening') enter('closed');
  }, [enter, insist]);

  const handleMove = useCallback(
    (isUpNow: boolean) => {
      // Where the window has shrunk, the widget takes the sheet for closed until it has moved it up.
      if (isUpNow !== animatedIndex.get() > -1) return;
      isUp.current = isUpNow;
      clearInterval(insisting.current);
      if (newest.current === 'opening' || newest.current === 'open') {
        enter(isUpNow ? 'open' : 'closed');
        // Where its content has just changed, it is on its way to where its top was before.
        if (isUpNow) sheet.current?.expand();
      } else if (isUpNow) {
        // It was closed before it rose. Or its screen has grown, as after a keyboard: the widget leaves a closed sheet where
        // the screen used to end.
        sheet.current?.close({ duration: 0 });
      }
    },
    [animatedIndex, enter, sheet],
  );
  useAnimatedReaction(
    () => animatedIndex.get() > -1,
    (isUpNow, wasUp) => {
      if (wasUp !== null && isUpNow !== wasUp) scheduleOnRN(handleMove, isUpNow);
    },
  );

  const didClose = phase === 'closed';
  const handleClose = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (didClose) handleClose();
  }, [didClose]);

  return { animatedIndex, isUsed: phase !== 'unused', isOpen: phase === 'open', didClose, expand, close };
}
