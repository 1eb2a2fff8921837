/** The delivery methods, as the back end numbers them. */
export const FulfillmentMethod = {
  ONLINEORDER: 101,
  VDP: 102,
  VDPDS: 103,
  FREIGHT: 104,
  CUSTOMIZEDSKU: 105,
  SAMEDAY: 106,
  NEXTDAY: 107,
  STOREORDER: 108,
  EXPRESS_6998: 109,
  GROUND_6998: 110,
  EXPRESS_VDP: 111,
  GROUND_VDP: 112,
} as const;
export type FulfillmentMethod = (typeof FulfillmentMethod)[keyof typeof FulfillmentMethod];

/** Pickup and delivery. The cart has one order for each. */
export const FulfillmentGroup = { STOREORDER: 108, ONLINEORDER: 101 } as const;
export type FulfillmentGroup = (typeof FulfillmentGroup)[keyof typeof FulfillmentGroup];

/** The state that the app derives from an option. Availability rows, cards and cart lines are rendered from it. */
export const FulfillmentState = {
  BopusInStock: 1,
  BopusNearbyStores: 2,
  BopusCallToOrder: 3,
  BopusNotAvailable: 4,
  SDD: 5,
  NDD: 6,
  Freight: 7,
  SthInStock: 8,
  SthNotAvailable: 9,
  SDDNotAvailable: 10,
} as const;
export type FulfillmentState = (typeof FulfillmentState)[keyof typeof FulfillmentState];

/** The short codes of the delivery methods in analytics. */
export const addToCartFulfillment = {
  shipToHome: 'STH',
  sameDayDelivery: 'SDD',
  nextDayDelivery: 'NDD',
  buyOnlinePickUpStore: 'BOPUS',
  vdp: 'VDP',
  vdpds: 'VDPDS',
} as const;

/** The delivery methods, as checkout and orders number them. */
export const ShippingMethod = { NEXTDAY: '206', SAMEDAY: '207', GROUND: '201', FREIGHT: '208' } as const;
export type ShippingMethod = (typeof ShippingMethod)[keyof typeof ShippingMethod];

/** The `orderType` of the two orders in the cart, and of a same-day delivery in the order history. */
export const STORE_ORDER = 'STOREORDER';
export const ONLINE_ORDER = 'ONLINEORDER';
export const SAME_DAY_ORDER = 'order';

export const OrderCategory = {
  BUY_ONLINE_PICK_UP_IN_STORE: 'BOPUS',
  SHIP_TO_HOME: 'STH',
  IN_STORE_PURCHASE: 'ISP',
  UNKNOWN: 'UNKNOWN',
} as const;
export type OrderCategory = (typeof OrderCategory)[keyof typeof OrderCategory];

/** The availability of an item for pickup and for delivery, as older replies name it. */
export const BopusCategory = { STOCK: 'STOCK', NA: 'NA', VDP: 'VDP' } as const;
export const ShipToHomeProductAvailability = {
  NEXT_DAY_DELIVERY: 'NDD',
  STOCK: 'STOCK',
  NA: 'NA',
  VDP: 'VDP',
  DSVDP: 'DSVDP',
} as const;

/** The badges of a product, as analytics names them. */
export const ProductBannerType = {
  BonusRewards: 'BonusRewards',
  BestSeller: 'Bestseller',
  Recommended: 'Recommended',
  NoBadge: '',
} as const;

/** How a product fits the customer's vehicle. */
export const VehicleFitment = {
  FIT: 'FIT',
  DOESNOTFIT: 'DOESNOTFIT',
  NOT_VEHICLE_SPECIFIC: 'NOT_VEHICLE_SPECIFIC',
  UNKNOWN: 'UNKNOWN',
  NEED_MORE_INFO: 'NEED_MORE_INFO',
} as const;
export type VehicleFitment = (typeof VehicleFitment)[keyof typeof VehicleFitment];

/** Such a part must not be recommended for the vehicle. */
export const mayNotFit = (label?: VehicleFitment) =>
  label === VehicleFitment.DOESNOTFIT || label === VehicleFitment.NEED_MORE_INFO;

/** One delivery method for one item: the record of the back end, and the state that the app adds. */
export interface SkuFulfillmentOption {
  fulfillmentTypeId: FulfillmentMethod;
  groupTypeId: FulfillmentGroup;
  available: boolean;
  /** -1 in placeholders for options that the back end doesn't offer. */
  availableQty?: number;
  sisterStoreAvailable?: boolean;
  numberOfSisterStoreAvailable?: number;
  estimatedDeliveryDate?: string;
  /** Orders before this time still get same-day or next-day delivery. */
  fullfillmentCutOffDate?: string;
  /** Only in lines of the cart: whether this option is chosen. */
  selected?: boolean;
  dealsAvailableQty?: number;
  displayLabel?: string;
  fulfillmentTypeLabel?: string;
  availableLabel?: string;
  alternateOptionsLabel?: string;
  fulfillmentCutOffTimeMessage?: string;
  fulfillmentState?: FulfillmentState;
}
