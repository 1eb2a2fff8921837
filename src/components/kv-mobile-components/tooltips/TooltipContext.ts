import { createContext } from 'react';

interface TooltipControl {
  /** True opens the surrounding tooltip, false closes it. */
  toggleToolTip: (isVisible: boolean) => void;
}

/** Null outside any tooltip. */
export const TooltipContext = createContext<TooltipControl | null>(null);
