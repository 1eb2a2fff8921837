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
  const [isOpen, setIsOpen] = useState(false);
  const [didClose, setDidClose] = useState(false);
  const isWanted = useRef(opensAtOnce);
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
    isWanted.current = true;
    setDidClose(false);
    insist(true);
  }, [insist]);

  const close = useCallback(() => {
    ignoreSecondTap();
    insist(false);
    if (isUp.current || !isWanted.current) return;
    // Nobody has seen it yet. If it rises after all, it goes at once.
    isWanted.current = false;
    setDidClose(true);
  }, [insist]);

  const handleMove = useCallback(
    (isUpNow: boolean) => {
      isUp.current = isUpNow;
      clearInterval(insisting.current);
      // When its screen grows, as after a keyboard, the widget also leaves a closed sheet where the screen used to end.
      if (!isWanted.current) {
        if (isUpNow) sheet.current?.close({ duration: 0 });
        return;
      }
      isWanted.current = isUpNow;
      setIsOpen(isUpNow);
      setDidClose(!isUpNow);
      // Where its content has just changed, it is on its way to where its top was before.
      if (isUpNow) sheet.current?.expand();
    },
    [sheet],
  );
  useAnimatedReaction(
    () => animatedIndex.get() > -1,
    (isUpNow, wasUp) => {
      if (wasUp !== null && isUpNow !== wasUp) scheduleOnRN(handleMove, isUpNow);
    },
  );

  const handleClose = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (didClose) handleClose();
  }, [didClose]);

  return { animatedIndex, isOpen, didClose, expand, close };
}
