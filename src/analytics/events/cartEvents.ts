/*
 * Types the data of the cart's events, from quick adds and promo codes to quantity changes and the
 * saved list. `AnalyticsEvents` extends `CartEvents`, so a key added here becomes a valid event
 * name.
 */
import type { CartPayload } from '@/analytics/payloads/cartPayload';
import type { Failure, Link } from './eventData';

/**
 * Serves successes and failures alike. As the failure fields are optional, the compiler doesn't
 * ask for an error message even on the `_Failure` events.
 */
interface SaveForLater extends Link, Partial<Failure> {
  originalPartTypeIdList: (string | undefined)[];
  productCorePriceList: (number | undefined)[];
  productBrandList: (string | undefined)[];
  productIdList: string[];
  productPartNumberList: (string | undefined)[];
  productPriceList: (string | number | undefined)[];
  saveForLaterItemsCount: string;
  productFindingMethod: 'SAVE_FOR_LATER';
  sthList?: boolean[];
  bopusList?: boolean[];
  productFullfillmentTypeList?: number[];
}

export interface CartEvents {
  /**
   * Picked from the cart payload, so a field renamed there fails to compile here.
   */
  Checkout: Pick<
    CartPayload,
    | 'productIdList'
    | 'productBrandList'
    | 'productprice'
    | 'productQuantityList'
    | 'originalPartTypeIdList'
    | 'productRepositoryIdList'
  > & { sc_checkout: 'checkout' };
  /** A product from the quick-add list beside the cart. */
  Add_to_Cart_Cart: {
    /**
     * This event's name also fits the `Add_to_Cart_` pattern, but `EventData` looks for an exact
     * key first, so these fields apply instead of `AddToCart`.
     */
    productIdList: string[];
    productBrandList: string[];
    bopusList: boolean[];
    sthList: boolean[];
    customLinkName: 'Cart-quickadds:Add_to_cart';
    productprice: number[];
    productRepositoryIdList: string[];
    originalPartTypeIdList: string[];
    productRecommendationTypeList: string[];
    scAdd: 'scAdd';
  };
  miniCartClick: Link;
  promoCodeClaimSuccess: Link & { promoCode: string };
  promoCodeClaimFailure: Link & Failure & { promoCode: string };
  Error_Cart: Failure;
  updateQuantity: {
    /**
     * The key is required even when there is no list to give: the caller must pass undefined.
     */
    productIdList: string[] | undefined;
    event_name: 'updateQuantity';
    qohErrorMsgType: 'Cart QOH';
    qohErrorMessage: string;
  };
  updateQuantityIssue: {
    ErrorMsgType: 'Update Quantity Issue';
    ErrorMsg: 'Product quantity more than threshold.';
    productIdList: string[];
    productQuantityList: string[];
  };
  gapToEarnUpdate: { gapToEarnStatus: string };
  save_for_later_max_reached: SaveForLater;
  save_for_later_successful: SaveForLater;
  save_for_later_Failure: SaveForLater;
  save_for_later_removing: SaveForLater;
  save_for_later_removing_failure: SaveForLater;
  move_to_cart: SaveForLater;
  move_to_cart_Failure: SaveForLater;
  move_to_cart_Failure_no_fulfillments: SaveForLater;
  move_to_cart_Failure_item_unavailable: SaveForLater;
}
