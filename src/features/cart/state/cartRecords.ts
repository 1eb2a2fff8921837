import type { CheckoutAddress } from '@/features/checkout/state/addresses';
import type {
  FulfillmentMethod,
  SkuFulfillmentOption,
  VehicleFitment,
} from '@/features/fulfillment/state/fulfillmentRecords';

/** The cart takes no more of one part. */
export const MAX_LINE_QUANTITY = 99;

/** Up to how many of a part there can be. Where none are left, those in the cart can only become fewer. */
export const getQuantityLimit = (quantity: number, available = MAX_LINE_QUANTITY): number =>
  available < 1 ? quantity : Math.min(available, MAX_LINE_QUANTITY);

/** What product tiles and add-to-cart buttons know of an item in the cart. */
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
  /** The line's id, like `commerceId`: requests for the line name it. */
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
  /** How a part made to order was configured. */
  configureDescription?: string;
  errorMessage?: string | null;
}

/** The name of the group of lines that are for no vehicle. Orders show it; the cart has its own. */
export const NO_VEHICLE = 'Not Vehicle Specific';

/** The lines for one vehicle. */
export interface CartProductGroup {
  items: CartItem[];
  vehicleName: string;
  vehicleId: string;
  type: 'PARTS';
}

/** A deal or a promotion as the back end describes it, and how many lines it touches. */
export interface CartDiscount {
  code: string;
  name: string;
  description: string;
  discountMessage: string;
  applied: boolean;
  /** Such a deal is taken back as a promotion, the others as a coupon. */
  inStoreDeal: boolean;
  itemCount: number;
}

/** Nobody may have given it yet. */
export type OrderAddress = Partial<CheckoutAddress>;

/** The two orders of the back end, pickup and delivery, as the one cart that the customer sees. */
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
  /** Where the store is that holds what is picked up. */
  pickupAddress?: OrderAddress | null;
  billingAddress?: OrderAddress | null;
}

/** The lines for all vehicles, and those for none. */
export const getAllLines = (cart?: Pick<FullCartData, 'products'> | null): CartItem[] =>
  cart?.products.flatMap(({ items }) => items) ?? [];

/** What the cart earns in the rewards programme, or how much is missing. */
export interface RewardsEligibility {
  eligibility: boolean;
  nextCreditIsReward: boolean;
  additionalAmountToEligible: number;
  qualifyingAmount: number;
  minSpendAmountToEarnCredit: number;
}

/** A small thing that the cart offers to take along. */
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
  /** How many can be had, by the type of the delivery. */
  mappedAvailabilityInfo: Record<number, number>;
  fulfillmentOptions: SkuFulfillmentOption[];
  /** Missing where they couldn't be had. */
  ratings?: { rating: number; numberOfReviews: number };
}

export interface SkuQuantities {
  bopusQuantity: number;
  nddQuantity: number;
  sddQuantity: number;
  sthQuantity: number;
}
