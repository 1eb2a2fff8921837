import { createContext, useContext } from 'react';

/** What a sheet tells the forms inside it. */
export const BottomSheetContext = createContext({
  /** True from each close until the sheet is opened again: the moment to forget what wasn't saved. */
  bottomSheetDidClose: false,
  /** Also true where there is no sheet around. */
  isOpen: true,
});

export const useDynamicHeightBottomSheet = () => useContext(BottomSheetContext);
