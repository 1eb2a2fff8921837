export interface AppStatus {
  /** The back end is down for maintenance. Stays true until the app is started again. */
  isMaintenanceBreak: boolean;
  appsFlyerStarted: boolean;
  appsFlyerInitialized: boolean;
  appsFlyerStopped: boolean;
  oneTrustInitialized: boolean;
  /** Whether the law at the customer's place requires consent for collecting data. False until that is known. */
  isConsentAsked: boolean;
}

export const initialState: AppStatus = {
  isMaintenanceBreak: false,
  appsFlyerStarted: false,
  appsFlyerInitialized: false,
  appsFlyerStopped: false,
  oneTrustInitialized: false,
  isConsentAsked: false,
};

export const SET_MAINTENANCE_BREAK = 'trelapp/app/SET_MAINTENANCE_BREAK';
export const SET_APP_STATE = 'trelapp/app/SET_APP_STATE';

export const setMaintenanceBreak = (isMaintenanceBreak: boolean) =>
  ({ type: SET_MAINTENANCE_BREAK, payload: isMaintenanceBreak }) as const;
/** Unlike in other actions, the data is in `newState`. */
export const setAppState = (newState: Partial<AppStatus>) => ({ type: SET_APP_STATE, newState }) as const;

type AppStatusAction = ReturnType<typeof setMaintenanceBreak | typeof setAppState>;

export function appReducer(state = initialState, action: AppStatusAction): AppStatus {
  switch (action.type) {
    case SET_MAINTENANCE_BREAK:
      return { ...state, isMaintenanceBreak: action.payload };
    case SET_APP_STATE:
      return { ...state, ...action.newState };
    default:
      return state;
  }
}

interface Root {
  app: AppStatus;
}
export const oneTrustInitialized = (state: Root) => state.app.oneTrustInitialized;
export const maintenanceBreakSelector = (state: Root) => state.app.isMaintenanceBreak;
