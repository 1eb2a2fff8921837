import { createContext } from 'react';

interface SheetFrame {
  isOpen: boolean;
  title?: string;
  showTitleDivider?: boolean;
  onApply?: () => void;
  loading?: boolean;
  setFooterHeight: (height: number) => void;
}

/** What the sheet draws around its content. Handed over here, as the widget draws a new function from scratch. */
export const SheetFrameContext = createContext<SheetFrame>({ isOpen: false, setFooterHeight: () => {} });
