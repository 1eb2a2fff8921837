import { useEffect, useEffectEvent, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Whether a sheet is open, from its first move upwards until it has gone. It is read from where the sheet is: the
 * widget doesn't report moves that were interrupted, and the back button would go on closing a sheet that has gone.
 */
export function useSheetState(onClose?: () => void) {
  const animatedIndex = useSharedValue(-1);
  const [isOpen, setIsOpen] = useState(false);
  const [didClose, setDidClose] = useState(false);

  useAnimatedReaction(
    () => animatedIndex.get() > -1,
    (isUp, wasUp) => {
      if (wasUp === null || isUp === wasUp) return;
      scheduleOnRN(setIsOpen, isUp);
      scheduleOnRN(setDidClose, !isUp);
    },
  );

  const handleClose = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (didClose) handleClose();
  }, [didClose]);

  return { animatedIndex, isOpen, didClose };
}
