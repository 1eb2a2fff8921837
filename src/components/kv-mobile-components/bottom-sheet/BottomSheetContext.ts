import { createContext, useContext } from 'react';

/** The state of a sheet, for the forms inside it. */
export const BottomSheetContext = createContext({
  /** True while the sheet is closed after being open. Forms then drop unsaved values. */
  bottomSheetDidClose: false,
  /** Also true outside of any sheet. */
  isOpen: true,
});

export const useDynamicHeightBottomSheet = () => useContext(BottomSheetContext);
