import type { GarageVehicle } from './vehicleRecords';

export interface VehiclesState {
  /** The vehicle the customer shops for. */
  defaultVehicle: GarageVehicle | null;
  /** The others, never the default one. */
  vehicles: GarageVehicle[];
  /** How many the back end listed: more than are held when one of them has no name. */
  vehicleCount: number;
  hasFetchedOtherVehicles: boolean;
  /** It couldn't be read the last time: what is held may be old, and an empty garage says nothing. */
  hasFailed: boolean;
  /** Asks the tab screen to say once which vehicle the customer now shops for. */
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
/** The garage couldn't be read, so nobody knows whether the customer has vehicles. */
export const isGarageUnread = ({ vehicles }: Root) => vehicles.hasFailed && !vehicles.vehicleCount;
export const mayHaveVehicles = (state: Root) => hasVehicles(state) || isGarageUnread(state);
export const hasFetchedOtherVehicles = (state: Root) => state.vehicles.hasFetchedOtherVehicles;
/** Whether there was any answer yet, even a failure. */
export const isGarageAnswered = ({ vehicles }: Root) =>
  vehicles.hasFetchedOtherVehicles || vehicles.hasFailed;
