import { useEffectEvent, useLayoutEffect } from 'react';
import { useIgnoreSecondTap } from '@/platform/press/doubleTap';

const open = new Set<() => void>();

/** Closes all menus, sheets, tooltips and pickers that are open over a screen. */
export const closeLayers = () => open.forEach((close) => close());

/** Registers something that opens over a screen without a route of its own, such as a sheet, a menu or a tooltip. */
export function useLayer(onClose: () => void, isOpen = true) {
  useIgnoreSecondTap(isOpen);
  const handleClose = useEffectEvent(onClose);
  // A link may arrive before the layer is painted, so this can't be `useEffect`.
  useLayoutEffect(() => {
    if (!isOpen) return;
    const close = () => handleClose();
    open.add(close);
    return () => void open.delete(close);
  }, [isOpen]);
}
