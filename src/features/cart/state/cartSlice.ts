/*
 * Holds the cart in the store in two forms: small entries by SKU number for quick lookups, and the
 * full cart with its totals. The action creators feed one reducer, which either replaces a single
 * entry, merges several fields, sets the rewards or resets everything. The two forms are not
 * derived from each other here, so whoever dispatches must keep them in step.
 */
import type { CartSkuEntry, FullCartData, RewardsEligibility } from './cartRecords';

export interface CartState {
  /** By SKU number. */
  cart: Record<string, CartSkuEntry>;
  /** The number on the badge. Null until it is known. */
  cartCount: number | null;
  fullCartData: FullCartData | null;
  /**
   * Null until it is known, and again after `clearCart` or a failed request.
   */
  rewardsEligibility: RewardsEligibility | null;
}

export const initialState: CartState = {
  cart: {},
  cartCount: null,
  fullCartData: null,
  rewardsEligibility: null,
};

/** A line that was just added or changed. */
export interface CartUpdate extends Pick<
  CartSkuEntry,
  'brand' | 'repositoryPartTypeId' | 'partNumber' | 'availableQuantity'
> {
  /** The SKU number. */
  productId?: string;
  /** How many of it the cart now holds. */
  quantity?: number;
  /** How many items the whole cart now holds. */
  cartCount: number;
  fulfillmentTypeId?: CartSkuEntry['fulfillmentTypeId'];
  /**
   * The price of one item. The entry's total is this times `quantity`.
   */
  price: number;
  corePrice?: string;
  discountPrice?: string;
  originalPartTypeId?: string;
}

/**
 * A null or undefined `cart` empties the lines, while leaving the key out keeps them.
 */
type CartObject = Partial<Omit<CartState, 'cart'>> & { cart?: CartState['cart'] | null };

export const UPDATE_CART = 'trelapp/cart/UPDATE_CART';
export const UPDATE_CART_OBJECT = 'trelapp/cart/UPDATE_CART_OBJECT';
export const CLEAR_CART = 'trelapp/cart/CLEAR_CART';
export const SET_REWARDS_ELIGIBILITY = 'trelapp/cart/SET_REWARDS_ELIGIBILITY';

/**
 * `as const` keeps each `type` a literal, which lets the reducer's switch narrow the payload.
 */
export const updateCart = (payload: CartUpdate) => ({ type: UPDATE_CART, payload }) as const;
export const updateCartObject = (payload: CartObject) => ({ type: UPDATE_CART_OBJECT, payload }) as const;
export const clearCart = () => ({ type: CLEAR_CART }) as const;
export const setRewardsEligibility = (payload: RewardsEligibility | null) =>
  ({ type: SET_REWARDS_ELIGIBILITY, payload }) as const;

type CartAction = ReturnType<
  typeof updateCart | typeof updateCartObject | typeof clearCart | typeof setRewardsEligibility
>;

/**
 * Fills in whatever an update omits. `||` replaces empty strings as well as missing values, so an
 * empty `corePrice` becomes '0'. A missing quantity counts as 0 and gives a total of '0.00'.
 */
const toSkuEntry = ({ quantity = 0, price, ...update }: CartUpdate): CartSkuEntry => ({
  count: quantity,
  fulfillmentTypeId: update.fulfillmentTypeId || 0,
  totalPrice: (price * quantity).toFixed(2),
  corePrice: update.corePrice || '0',
  brand: update.brand,
  discountPrice: update.discountPrice || '',
  originalPartTypeId: update.originalPartTypeId || '',
  repositoryPartTypeId: update.repositoryPartTypeId,
  partNumber: update.partNumber,
  availableQuantity: update.availableQuantity,
});

export function cartReducer(state = initialState, action: CartAction): CartState {
  switch (action.type) {
    case UPDATE_CART: {
      const { productId = '', cartCount } = action.payload;
      // The entry is replaced, not merged, so an optional field missing from the update loses its
      // earlier value. `cartCount` is taken as given and not added up from the entries.
      return { ...state, cartCount, cart: { ...state.cart, [productId]: toSkuEntry(action.payload) } };
    }
    case UPDATE_CART_OBJECT: {
      // The merge is shallow: a given `fullCartData` replaces the old one entirely. A key that is
      // present but undefined also overwrites, hence the fallback for `cart` below.
      const next = { ...state, ...action.payload };
      return { ...next, cart: next.cart ?? {} };
    }
    case CLEAR_CART:
      // The badge count returns to null, meaning unknown, rather than to 0.
      return initialState;
    case SET_REWARDS_ELIGIBILITY:
      return { ...state, rewardsEligibility: action.payload };
    default:
      // Returning the same object for other actions tells subscribers that nothing changed.
      return state;
  }
}

/**
 * The selectors ask only for this slice, so a test can pass a small object instead of the full
 * state.
 */
interface Root {
  cart: CartState;
}
export const cartSelector = (state: Root) => state.cart;
/** Undefined when the part isn't in the cart. A removed part keeps an entry with a count of 0. */
export function getCartLine(state: Root, skuNumber: string): CartSkuEntry | undefined {
  const { [skuNumber]: line } = state.cart.cart;
  return line && line.count > 0 ? line : undefined;
}
export const rewardsEligibilitySelector = (state: Root) => state.cart.rewardsEligibility;
