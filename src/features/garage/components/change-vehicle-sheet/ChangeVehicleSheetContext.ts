import { createContext } from 'react';

export interface ChangeVehicleSheet {
  isVisible: boolean;
  /** Opens the sheet or closes it; without an argument, whichever it is not. Resolves when that is done. */
  toggleVehicleSheet: (show?: boolean) => Promise<void>;
}

/** The change-vehicle sheet of the tab around. Null where there is none: in the garage itself, in modals and sheets. */
export const ChangeVehicleSheetContext = createContext<ChangeVehicleSheet | null>(null);
