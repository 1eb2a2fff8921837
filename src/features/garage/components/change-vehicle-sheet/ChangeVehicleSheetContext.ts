import { createContext } from 'react';

export interface ChangeVehicleSheet {
  isVisible: boolean;
  /** Opens or closes the sheet. Toggles it without an argument. Resolves when that is done. */
  toggleVehicleSheet: (show?: boolean) => Promise<void>;
}

/** The change-vehicle sheet of the current tab. Null in the garage, and in modals and sheets. */
export const ChangeVehicleSheetContext = createContext<ChangeVehicleSheet | null>(null);
