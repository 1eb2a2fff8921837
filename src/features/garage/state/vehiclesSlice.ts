import type { GarageVehicle } from './vehicleRecords';

export interface VehiclesState {
  /** The vehicle that the customer currently shops for. */
  defaultVehicle: GarageVehicle | null;
  /** All vehicles except the default one. */
  vehicles: GarageVehicle[];
  /**
   * The number of vehicles in the back end's list. It is higher than the number in this state when one of them has no
   * name.
   */
  vehicleCount: number;
  hasFetchedOtherVehicles: boolean;
  /** The last read has failed, so the vehicles may be out of date, and the garage may only seem empty. */
  hasFailed: boolean;
  /** Makes the tab screen show once which vehicle is now the default one. */
  showVehicleSnack?: boolean;
}

export const initialState: VehiclesState = {
  defaultVehicle: null,
  vehicles: [],
  vehicleCount: 0,
  hasFetchedOtherVehicles: false,
  hasFailed: false,
};

export const SET_VEHICLE_STATE = 'trelapp/vehicles/SET_VEHICLE_STATE';
export const UPDATE_VEHICLE = 'trelapp/vehicles/UPDATE_VEHICLE';

export const setVehicleState = (payload: Partial<VehiclesState>) =>
  ({ type: SET_VEHICLE_STATE, payload }) as const;
export const updateVehicleDetails = (payload: GarageVehicle) => ({ type: UPDATE_VEHICLE, payload }) as const;

type VehiclesAction = ReturnType<typeof setVehicleState> | ReturnType<typeof updateVehicleDetails>;

function replaceVehicle(state: VehiclesState, vehicle: GarageVehicle): VehiclesState {
  if (state.defaultVehicle?.vehicleId === vehicle.vehicleId) return { ...state, defaultVehicle: vehicle };
  const position = state.vehicles.findIndex(({ vehicleId }) => vehicleId === vehicle.vehicleId);
  if (position < 0) return state;
  return { ...state, vehicles: state.vehicles.map((other, i) => (i === position ? vehicle : other)) };
}

export function vehiclesReducer(state = initialState, action: VehiclesAction): VehiclesState {
  switch (action.type) {
    case SET_VEHICLE_STATE:
      return { ...state, ...action.payload };
    case UPDATE_VEHICLE:
      return replaceVehicle(state, action.payload);
    default:
      return state;
  }
}

interface Root {
  vehicles: VehiclesState;
}
export const getVehiclesState = (state: Root) => state.vehicles;
export const getDefaultVehicle = (state: Root) => state.vehicles.defaultVehicle;
export const findVehicle = ({ vehicles: { defaultVehicle, vehicles } }: Root, id: string) =>
  [defaultVehicle, ...vehicles].find((vehicle) => vehicle?.vehicleId === id);
export const getVehicles = (state: Root) => state.vehicles.vehicles;
export const hasVehicles = (state: Root) => state.vehicles.vehicleCount !== 0;
/** The garage couldn't be read, so it isn't known whether the customer has vehicles. */
export const isGarageUnknown = ({ vehicles }: Root) => vehicles.hasFailed && !vehicles.vehicleCount;
export const mayHaveVehicles = (state: Root) => hasVehicles(state) || isGarageUnknown(state);
export const hasFetchedOtherVehicles = (state: Root) => state.vehicles.hasFetchedOtherVehicles;
/** True once the first read has ended, even with a failure. */
export const isGarageSettled = ({ vehicles }: Root) => vehicles.hasFetchedOtherVehicles || vehicles.hasFailed;
