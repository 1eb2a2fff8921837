import { useEffectEvent, useLayoutEffect } from 'react';
import { useIgnoreSecondTap } from '@/platform/press/doubleTap';

const open = new Set<() => void>();

/** Closes all menus, sheets, tooltips and pickers that are open over a screen. */
export const closeLayers = () => open.forEach((close) => close());

/** For whatever opens over the screens without being one: sheets, menus, hints. */
export function useLayer(onClose: () => void, isOpen = true) {
  useIgnoreSecondTap(isOpen);
  const handleClose = useEffectEvent(onClose);
  // A link may come before the layer is painted.
  useLayoutEffect(() => {
    if (!isOpen) return;
    const close = () => handleClose();
    open.add(close);
    return () => void open.delete(close);
  }, [isOpen]);
}
