import type { CheckoutAddress } from '@/features/checkout/state/addresses';
import type {
  FulfillmentMethod,
  SkuFulfillmentOption,
  VehicleFitment,
} from '@/features/fulfillment/state/fulfillmentRecords';

/** The most of one part that the cart takes. */
export const MAX_LINE_QUANTITY = 99;

/** The highest quantity that can be chosen. When nothing is in stock, the quantity can only go down. */
export const getQuantityLimit = (quantity: number, available = MAX_LINE_QUANTITY): number =>
  available < 1 ? quantity : Math.min(available, MAX_LINE_QUANTITY);

/** A line of the cart, as product tiles and cart buttons use it. */
export interface CartSkuEntry {
  count: number;
  /** 0 when the line has no delivery method. */
  fulfillmentTypeId: FulfillmentMethod | 0;
  /** With two decimals. */
  totalPrice: string;
  corePrice: string;
  brand: string;
  discountPrice: string;
  originalPartTypeId: string;
  repositoryPartTypeId: string;
  partNumber: string;
  availableQuantity: number;
}

/** One line of the cart. */
export interface CartItem {
  name: string;
  id: string;
  skuNumber: string;
  partNumber: string;
  brand: string;
  imageUrl: string;
  /** The path of its product page. */
  detailUrl: string;
  parentProductId: string;
  category: string;
  /** Despite its name, the line's id, the same as `commerceId`. */
  categoryId: string;
  commerceId: string;
  orderId: string;
  quantity: number;
  availableQuantity: number;
  nddQuantity: number;
  price: string;
  /** Discounted lines only. */
  strikethroughPrice?: string;
  unitPrice: number;
  priceCore: number;
  unitCorePrice: number;
  discount: number;
  /** Codes of the deals and promotions that lower its price. */
  discountsApplied: string[];
  vehicleFitmentLabel: VehicleFitment;
  vehicleDisplayName: string;
  vehicleId: string;
  vehicleFit: boolean;
  fulfillmentOptions: SkuFulfillmentOption[];
  selectedMethod?: SkuFulfillmentOption | null;
  sthFulfillmentTypes: string;
  /** How a custom-made part was configured. */
  configureDescription?: string;
  errorMessage?: string | null;
}

/** The group name of lines without a vehicle. Orders show this text, the cart has its own. */
export const NO_VEHICLE = 'Not Vehicle Specific';

/** The lines for one vehicle. */
export interface CartProductGroup {
  items: CartItem[];
  vehicleName: string;
  vehicleId: string;
  type: 'PARTS';
}

/** A deal or promotion, and the number of lines that it applies to. */
export interface CartDiscount {
  code: string;
  name: string;
  description: string;
  discountMessage: string;
  applied: boolean;
  /** These deals are removed as a promotion, all others as a coupon. */
  inStoreDeal: boolean;
  itemCount: number;
}

/** Empty until the customer has entered an address. */
export type OrderAddress = Partial<CheckoutAddress>;

/** The whole cart, merged from the two orders of the back end, pickup and delivery. */
export interface FullCartData {
  products: CartProductGroup[];
  count: number;
  total: number;
  /** With two decimals. The cart shows it as the subtotal. */
  totalBeforeShippingAndTax?: string;
  subtotal: number;
  tax: number;
  promotionSaving: number;
  saving: number;
  priceCore: number;
  stateBatteryTax: number;
  deals: CartDiscount[];
  promotions: CartDiscount[];
  oneFulfillment?: boolean;
  sthShippingAddress?: OrderAddress | null;
  /** The address of the store. */
  pickupAddress?: OrderAddress | null;
  billingAddress?: OrderAddress | null;
}

/** All lines, with and without a vehicle. */
export const getAllLines = (cart?: Pick<FullCartData, 'products'> | null): CartItem[] =>
  cart?.products.flatMap(({ items }) => items) ?? [];

/** What the purchase earns in the rewards program, or how much more must be spent. */
export interface RewardsEligibility {
  eligibility: boolean;
  nextCreditIsReward: boolean;
  additionalAmountToEligible: number;
  qualifyingAmount: number;
  minSpendAmountToEarnCredit: number;
}

/** An add-on: a small item that the cart suggests. */
export interface CartAddOnItem {
  skuID: string;
  productID: string;
  productImage: string;
  productTitle: string;
  productURL: string;
  productRepositoryID: string;
  originalPartTypeID: string;
  brand: string;
  productPrice: number;
  availabilityInfoVO: SkuQuantities;
  /** The quantity in stock by fulfillment type. */
  mappedAvailabilityInfo: Record<number, number>;
  fulfillmentOptions: SkuFulfillmentOption[];
  /** Missing when the ratings couldn't be loaded. */
  ratings?: { rating: number; numberOfReviews: number };
}

export interface SkuQuantities {
  bopusQuantity: number;
  nddQuantity: number;
  sddQuantity: number;
  sthQuantity: number;
}
