import type BottomSheet from '@gorhom/bottom-sheet';
import { type RefObject, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface SheetStateOptions {
  onClose?: () => void;
  /** The sheet rises by itself as soon as it is drawn. */
  opensAtOnce?: boolean;
}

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

  const expand = useCallback(() => {
    isWanted.current = true;
    sheet.current?.expand();
  }, [sheet]);

  const handleMove = useCallback(
    (isUp: boolean) => {
      // When its screen grows, as after a keyboard, the widget leaves a closed sheet where the screen used to end.
      if (!isWanted.current) {
        if (isUp) sheet.current?.close({ duration: 0 });
        return;
      }
      isWanted.current = isUp;
      setIsOpen(isUp);
      setDidClose(!isUp);
    },
    [sheet],
  );
  useAnimatedReaction(
    () => animatedIndex.get() > -1,
    (isUp, wasUp) => {
      if (wasUp !== null && isUp !== wasUp) scheduleOnRN(handleMove, isUp);
    },
  );

  const handleClose = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (didClose) handleClose();
  }, [didClose]);

  return { animatedIndex, isOpen, didClose, expand };
}
