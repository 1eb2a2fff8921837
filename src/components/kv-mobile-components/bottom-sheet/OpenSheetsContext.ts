import { createContext, useContext, useId, useLayoutEffect } from 'react';

interface OpenSheets {
  /** The sheet that was opened last. */
  top?: string;
  /** Returns what notes that the sheet has closed. */
  noteOpen: (id: string) => () => void;
}

export const OpenSheetsContext = createContext<OpenSheets | undefined>(undefined);

/** Tells the screen around that the sheet is open, and the sheet whether it is the top one. */
export function useIsTopSheet(isOpen: boolean): boolean {
  const sheets = useContext(OpenSheetsContext);
  if (!sheets) throw new Error('A sheet belongs to the `sheets` of a `ScreenWithSheets`.');
  const { top, noteOpen } = sheets;
  const id = useId();
  useLayoutEffect(() => (isOpen ? noteOpen(id) : undefined), [isOpen, noteOpen, id]);
  return top === id;
}
