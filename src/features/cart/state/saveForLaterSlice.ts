/** An item of the Saved for Later list. */
export interface SavedOrderLineItem {
  /** Requests identify the item by this. */
  skuId: string;
  productId: string;
  skuDisplayName: string;
  partNumber: string;
  imageUrl: string;
  /** The path of its product page. */
  detailUrl: string;
  unitPrice: number;
  listPrice: number;
  corePrice: number;
  brandName: string;
  originalPartTypeId: string;
  /** The catalogue id of the vehicle that the item was saved for. */
  vehicleId?: string;
  vehicleSpecific: boolean;
  vehicleFit: boolean;
  vehicleDisplayName: string;
  /** Set by the app: false after a move to the cart has found no delivery method. */
  available: boolean;
}

export interface SaveForLaterState {
  /** How many items the whole list has; `items` holds the pages loaded so far. */
  count: number;
  items: SavedOrderLineItem[];
  /** Makes the cart screen confirm once that a line was moved to the list. */
  moveToSFLSuccess?: boolean;
}

export const initialState: SaveForLaterState = { count: 0, items: [] };

export const SFL_SET_STATE = 'trelapp/saveForLater/SFL_SET_STATE';
export const SFL_APPEND = 'trelapp/saveForLater/APPEND_SAVE_FOR_LATER';
export const SFL_CLEAR = 'trelapp/saveForLater/CLEAR_SAVE_FOR_LATER';
export const SFL_UNAVAILABLE_ITEM = 'trelapp/saveForLater/UNAVAILABLE_SAVE_FOR_LATER_ITEM';

export const setSaveForLaterState = (payload: Partial<SaveForLaterState>) =>
  ({ type: SFL_SET_STATE, payload }) as const;
export const appendSaveForLater = (payload: Pick<SaveForLaterState, 'count' | 'items'>) =>
  ({ type: SFL_APPEND, payload }) as const;
export const clearSaveForLater = () => ({ type: SFL_CLEAR }) as const;
export const setUnavailableSaveForLaterItem = (skuId: string) =>
  ({ type: SFL_UNAVAILABLE_ITEM, payload: skuId }) as const;

type SaveForLaterAction = ReturnType<
  | typeof setSaveForLaterState
  | typeof appendSaveForLater
  | typeof clearSaveForLater
  | typeof setUnavailableSaveForLaterItem
>;

export function saveForLaterReducer(state = initialState, action: SaveForLaterAction): SaveForLaterState {
  switch (action.type) {
    case SFL_SET_STATE:
      return { ...state, ...action.payload };
    case SFL_APPEND:
      return { ...state, count: action.payload.count, items: [...state.items, ...action.payload.items] };
    case SFL_CLEAR:
      return initialState;
    case SFL_UNAVAILABLE_ITEM:
      return {
        ...state,
        items: state.items.map((item) =>
          item.skuId === action.payload ? { ...item, available: false } : item,
        ),
      };
    default:
      return state;
  }
}

interface Root {
  saveForLater: SaveForLaterState;
}
export const saveForLaterSelector = (state: Root) => state.saveForLater;
export const saveForLaterCountSelector = (state: Root) => state.saveForLater.count;
