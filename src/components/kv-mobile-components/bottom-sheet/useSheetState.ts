import type BottomSheet from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreSecondTap } from '@/platform/press/doubleTap';

interface SheetStateOptions {
  onClose?: () => void;
  opensAtOnce?: boolean;
}

/** Whether a sheet is open: from the press that opens it to the end of the closing animation. */
export function useSheetState({ onClose, opensAtOnce }: SheetStateOptions) {
  const sheet = useRef<BottomSheet>(null);
  const animatedIndex = useSharedValue(-1);
  /** Undefined until the sheet is first opened. */
  const [isOpen, setIsOpen] = useState(opensAtOnce);
  const markClosed = useCallback(() => setIsOpen((current) => current && false), []);

  const expand = useCallback(() => {
    setIsOpen(true);
    sheet.current?.expand();
  }, []);

  const close = useCallback(() => {
    ignoreSecondTap();
    sheet.current?.close();
    // The sheet library ignores `close` before the sheet has moved up.
    if (animatedIndex.get() === -1) markClosed();
  }, [animatedIndex, markClosed]);

  // The sheet library doesn't report a sheet that was dragged all the way down.
  useAnimatedReaction(
    () => animatedIndex.get(),
    (index, before) => {
      if (index === -1 && before !== null && before > -1 && before < 0) scheduleOnRN(markClosed);
    },
  );

  const didClose = isOpen === false;
  const handleClose = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (didClose) handleClose();
  }, [didClose]);

  return {
    wasOpened: isOpen !== undefined,
    isOpen: !!isOpen,
    didClose,
    expand,
    close,
    sheetProps: { ref: sheet, animatedIndex, onClose: markClosed },
  };
}
