import { createContext, useContext } from 'react';

/** What a sheet tells the forms inside it. */
export const BottomSheetContext = createContext({
  /** True from each close until the sheet is opened again: the moment to forget what wasn't saved. */
  bottomSheetDidClose: false,
});

export const useDynamicHeightBottomSheet = () => useContext(BottomSheetContext);
