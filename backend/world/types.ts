import type { CheckoutAddress } from '../../src/features/checkout/state/addresses';
import type { Shelf } from './catalogue/categories';
import type { DeliveryType } from './deliveryTypes';
import type { Generation } from './vehicles/makeTable';
import type { Need } from './vehicles/needs';

/** The sample data. All references in it are valid. */
export interface World {
  stores: readonly Store[];
  vehicles: readonly Vehicle[];
  products: readonly Product[];
  customers: Customer[];
  /** E-mail addresses of deleted accounts. They can't be used again. */
  closedAccounts: string[];
  /** All rewards accounts, including those without an online account. */
  memberships: RewardsMembership[];
  /** Placed orders, the oldest first. */
  orders: Order[];
  giftCards: GiftCard[];
  promoCodes: readonly PromoCode[];
  deals: readonly Deal[];
  /** Only the reviews that customers have sent. `sampleReviews` creates the others. */
  reviews: Review[];
  reviewExtras: ReviewExtras;
  /** The next id for something that a customer adds. */
  nextId: number;
}

export interface Address {
  address1: string;
  address2: string;
  city: string;
  state: string;
  postalCode: string;
}

export interface Store {
  storeNumber: string;
  address1: string;
  city: string;
  state: string;
  zip: string;
  phoneNumber: string;
  latitude: number;
  longitude: number;
  timeZone: string;
  /**
   * Sunday first. Null means closed, "00:00" to "24:00" open all day. A closing time before the opening time is on
   * the next day.
   */
  hours: (OpeningHours | null)[];
  /** Permanently closed. The store can be found, but not chosen. */
  isClosed?: boolean;
}

/** Times such as "07:30". */
export interface OpeningHours {
  open: string;
  close: string;
}

/** A year, make, model and engine. */
export interface Vehicle {
  /** The id in the shop's catalogue. */
  catalogVehicleId: string;
  year: number;
  make: string;
  model: string;
  /** Empty if the customer hasn't chosen an engine. */
  engine: string;
  generation: Generation;
}

export interface Product {
  sku: string;
  /** The id for cart requests. */
  productId: string;
  title: string;
  brand: string;
  partNumber: string;
  shelf: Shelf;
  /** The position on the vehicle, such as "Front". */
  position?: string;
  /** The vehicle must need this value for the part to fit. Missing for parts that fit any vehicle. */
  fits?: { need: Need; value: string };
  /** The path of its page on the web site. */
  path: string;
  price: number;
  /** This week's price, if it is lower. */
  salePrice?: number;
  /** The deposit that is paid back for the old part; 0 for most. */
  core: number;
  /** 0 without a warranty, 999 for a lifetime. */
  warrantyMonths: number;
  isBestSeller: boolean;
  /** Extra reward dollars; 0 for most. */
  bonusReward: number;
  /** For how many years the shop has sold it. */
  age: number;
}

export interface Customer {
  profileId: string;
  /** Also the login. */
  email: string;
  /** Another login for the same account. */
  userName?: string;
  /** Empty for an account from a store until the customer chooses a password. */
  password: string;
  /** The key in the link to choose the first password. */
  setupKey?: string;
  /** The number of wrong passwords since the last right one. */
  wrongPasswords?: number;
  /** The latest sign-in code. */
  passcode?: { code: string; expires: number; wrongTries: number };
  firstName: string;
  middleName: string;
  lastName: string;
  gender: 'female' | 'male' | 'unset';
  /** As "MM/DD/YYYY". */
  dateOfBirth: string;
  phone: string;
  address?: Address;
  receivePromoAndSpecialEvents: boolean;
  receivePromoPrint: boolean;
  /** Missing for customers without rewards. The same object as in `world.memberships`. */
  rewards?: RewardsMembership;
  /** The customer has a rewards account that isn't linked yet, or whose linking has started. */
  rewardsToLink?: 'unlinked' | 'started';
  /**
   * News about the rewards that the customer hasn't confirmed yet: "TC" for new terms, "60" for a change of the
   * programme.
   */
  rewardsAlerts?: string[];
  shoppingData: ShoppingData;
}

export interface RewardsMembership {
  rewardsId: string;
  /** Replaces the id in search results, so that strangers can't read it there. */
  linkingId?: string;
  /** The member's details. They may differ from those of the online account. */
  person: { firstName: string; lastName: string; phone: string; email: string; postalCode: string };
  activity: RewardsActivity[];
}

export interface RewardsActivity {
  /** For an order, the order's id. */
  transactionNumber: string;
  date: Date;
  kind: Order['kind'] | 'bonus';
  /** Reverts the order's effect. */
  isCancellation?: boolean;
  /** The amount that counts towards credits. */
  qualifyingAmount: number;
  /** The amount paid, as in the order history. */
  total?: number;
  credits: number;
  /** Reward dollars: positive if earned, negative if spent. */
  reward: number;
  /** The part of `reward` that came from bonus parts. */
  bonus?: number;
}

/** The store, vehicles, cart and saved parts of a guest or a customer. */
export interface ShoppingData {
  storeNumber?: string;
  garage: GarageVehicle[];
  preferredVehicleId?: string;
  /** The vehicle that was added by its VIN, until the garage is listed again. */
  guessedVehicleId?: string;
  cart: CartLine[];
  savedItems: SavedItem[];
  /** Missing until something is added to the cart. */
  checkout?: Checkout;
  /** The last request to place an order, and the reply to it. */
  lastPurchase?: { request: string; answer: object };
}

export interface GarageVehicle {
  /** The id in this garage. `catalogVehicleId` is the catalogue's. */
  vehicleId: string;
  catalogVehicleId: string;
  subModel?: string;
  vin?: string;
  nickName?: string;
  color?: string;
  estimatedMileage?: number;
  /** The miles driven in the period of `mileageRatePer`. */
  mileageRate?: number;
  mileageRatePer?: MileagePeriod;
  drivingCondition?: 'normal' | 'severe';
  /** Whether the customer wants maintenance reminders. */
  sendIntervals?: boolean;
  services?: ServiceRecord[];
}

export interface ServiceRecord {
  id: string;
  itemName: string;
  action: string;
  /** As "MM/DD/YYYY". */
  dateCompleted: string;
  mileageCompleted: string;
  additionalInfo: string;
  laborCost: string;
  laborProvider: string;
  otherItem: string;
  otherCost: string;
  brand: string;
  partCost: string;
  partNumber: string;
  partProvider: string;
}

export type MileagePeriod =
  | 'mileageRatePerDay'
  | 'mileageRatePerWeek'
  | 'mileageRatePerMonth'
  | 'mileageRatePerYear';

export interface CartLine {
  /** Never changes, not even in the placed order. */
  id: string;
  sku: string;
  quantity: number;
  fulfillmentTypeId: DeliveryType;
  catalogVehicleId?: string;
  /** The customer's choices for a part that is made to order. */
  choices?: string;
}

export interface SavedItem {
  sku: string;
  catalogVehicleId?: string;
}

/** The order that is being prepared. */
export interface Checkout {
  /** A purchase has up to two orders: one for pickup and one for delivery. */
  storeOrderId: string;
  onlineOrderId: string;
  billingAddress?: ContactAddress;
  shippingAddress?: ContactAddress;
  /** Codes from `world.promoCodes`. */
  promoCodes: string[];
  /** The deals in the cart. A deal whose parts were removed stays here, in case they are added again. */
  bundles: Bundle[];
  /** The numbers of the gift cards, in the order in which they are used. */
  giftCards: string[];
  /** Whether the rewards balance is used, too. */
  usesRewards: boolean;
}

/** Has the app's type, so that a new field there is needed here, too. The e-mail address may be missing. */
export type ContactAddress = CheckoutAddress;

export interface Bundle {
  dealId: string;
  /** One part for each slot of the deal. */
  parts: { sku: string; quantity: number }[];
}

/** The price of a line. All amounts are in dollars. */
export interface LinePrice {
  /** The current price of one piece. */
  unitPrice: number;
  /** The list price of the whole line. */
  retailPrice: number;
  /** The discount on the whole line. */
  discountPrice: number;
  coreUnitPrice: number;
  corePrice: number;
}

export interface OrderPrice {
  /** At list price. */
  subTotal: number;
  savingsPrice: number;
  /** The discount by promo codes and deals. */
  promotionsPrice: number;
  corePrice: number;
  /** Fees by name, such as "STATE BATTERY SALES FEE". */
  stateAuthFees: Record<string, number>;
  /** The sum of all of the above. */
  itemTotalPrice: number;
  shippingPrice: number;
  taxPrice: number;
  totalPrice: number;
}

export interface Order {
  orderId: string;
  /** Missing for guests. */
  profileId?: string;
  kind: 'pickup' | 'shipToHome' | 'inStore' | 'return';
  date: Date;
  /** The store for the pickup or of the purchase. */
  storeNumber?: string;
  /** The number on the receipt. */
  transactionNumber?: string;
  /** The rewards account that gets the credit. */
  rewardsId?: string;
  billingAddress?: ContactAddress;
  shippingAddress?: ContactAddress;
  shipments: Shipment[];
  /** The id of the purchase's first order. Pickup and delivery are two orders of one purchase. */
  purchaseId: string;
  price: OrderPrice;
  payments: Payment[];
}

export interface Shipment {
  id: string;
  /** The text of the order history, such as "READY TO SHIP". */
  status: string;
  /** As "2027-03-05". */
  deliveryDay?: string;
  trackingNumber?: string;
  lines: OrderLine[];
  /** Including taxes and fees. */
  totalPrice: number;
}

export interface OrderLine extends CartLine {
  price: LinePrice;
}

export interface Payment {
  /** "VISA", "PAYPAL", "GIFTCARD", "LOYALTYCARD" and so on. */
  method: string;
  /** The last four digits of a card. */
  lastDigits?: string;
  /** The gift card or rewards account to refund after a cancellation. */
  accountNumber?: string;
  amount: number;
}

export interface GiftCard {
  kind: 'GIFTCARD' | 'MERCHCARD';
  number: string;
  pin: string;
  balance: number;
}

export interface PromoCode {
  code: string;
  description: string;
  /** Applies to everything that is delivered, or only to `sku`. */
  percentOff?: number;
  amountOff?: number;
  sku?: string;
  /** The minimum price of the parts in the cart. */
  minimum?: number;
  isExpired?: boolean;
}

/** A set of parts that costs less together. The deal is shown on the pages of the first slot's parts. */
export interface Deal {
  id: string;
  name: string;
  /** Begins with the total price, because the app shows this text as the price. */
  description: string;
  /** As "2027-03-05". */
  expirationDay: string;
  slots: DealSlot[];
}

export interface DealSlot {
  id: string;
  quantity: number;
  /** The customer chooses one of these. */
  skus: string[];
  /** The price of one piece in the deal, the same for all choices; 0 if it is free. */
  price: number;
}

export interface Review {
  id: string;
  sku: string;
  rating: number;
  title: string;
  text: string;
  nickname: string;
  /** Only for reviews that customers have sent. */
  email?: string;
  date: Date;
  isRecommended?: boolean;
  vehicle?: string;
  /** The ids of the photos. */
  photos: string[];
  badge?: 'verifiedPurchaser' | 'incentivizedReview';
  /** How many customers found the review helpful or not. */
  helpful: number;
  unhelpful: number;
}

/** Votes and photos that customers have sent. */
export interface ReviewExtras {
  /** By review id. */
  votes: Map<string, { helpful: number; unhelpful: number }>;
  /** By photo id. */
  photos: Map<string, { type: string; bytes: Uint8Array<ArrayBuffer> }>;
}
