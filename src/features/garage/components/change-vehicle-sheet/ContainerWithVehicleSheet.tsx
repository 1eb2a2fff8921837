import { type ComponentType, useCallback, useMemo, useRef, useState } from 'react';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { ScreenWithSheets } from '@/components/kv-mobile-components/bottom-sheet/ScreenWithSheets';
import { SheetLayer } from '@/components/kv-mobile-components/bottom-sheet/SheetLayer';
import { STORAGE_KEYS, TRY_AGAIN_LATER } from '@/core/constants';
import { getItem } from '@/core/storage/storage';
import { ChangeVehicleSheetContext } from './ChangeVehicleSheetContext';
import type { SheetState, VehicleSheetProps } from './VehicleSheet';

/** Loads the sheet's code when it is first opened. Every tab has a sheet, but few are ever used. */
const loadSheet = () => import('./VehicleSheet').then(({ VehicleSheet }) => VehicleSheet);

/**
 * Adds the change-vehicle sheet to a tab. Call it once for each tab, outside of components: each call creates a
 * component type, and a new type would reset the tab.
 */
export function ContainerWithVehicleSheet(Navigator: ComponentType): ComponentType {
  const navigator = <Navigator />;

  return function VehicleChangeSheetWrapper() {
    const [Sheet, setSheet] = useState<ComponentType<VehicleSheetProps>>();
    const [state, setState] = useState<SheetState>({ isVisible: false, isBusy: false });
    const { isVisible } = state;
    const interactionLocation = useRef<string>(undefined);

    const toggleVehicleSheet = useCallback(
      async (show = !isVisible) => {
        if (show) {
          interactionLocation.current = await getItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);
          const Loaded = await loadSheet().catch(() => undefined);
          // In a browser this is a download, which may fail. The next press tries again.
          if (!Loaded) return void awaitAlert('Kestrova', TRY_AGAIN_LATER);
          setSheet(() => Loaded);
        }
        // A running change must end first.
        setState((current) => (current.isBusy ? current : { ...current, isVisible: show }));
      },
      [isVisible],
    );
    const context = useMemo(() => ({ isVisible, toggleVehicleSheet }), [isVisible, toggleVehicleSheet]);

    return (
      <ScreenWithSheets
        sheets={
          Sheet && (
            <SheetLayer isOpen={isVisible} title="Change Vehicle">
              {isVisible && (
                <Sheet
                  isBusy={state.isBusy}
                  setState={setState}
                  toggleVehicleSheet={toggleVehicleSheet}
                  interactionLocation={interactionLocation}
                />
              )}
            </SheetLayer>
          )
        }
      >
        <ChangeVehicleSheetContext value={context}>{navigator}</ChangeVehicleSheetContext>
      </ScreenWithSheets>
    );
  };
}
