import type { CheckoutAddress } from '../../src/features/checkout/state/addresses';
import type { Shelf } from './catalogue/categories';
import type { DeliveryType } from './deliveryTypes';
import type { Generation } from './vehicles/makeTable';
import type { Need } from './vehicles/needs';

/** The sample data: one world, in which everything that refers to something finds it. */
export interface World {
  stores: readonly Store[];
  vehicles: readonly Vehicle[];
  products: readonly Product[];
  customers: Customer[];
  /** E-mail addresses of deleted accounts. Nobody can use them again. */
  closedAccounts: string[];
  /** Every rewards account, also of those who have no online account. */
  memberships: RewardsMembership[];
  /** Placed orders, the oldest first. */
  orders: Order[];
  giftCards: GiftCard[];
  promoCodes: readonly PromoCode[];
  deals: readonly Deal[];
  /** Those that customers have sent in. The others come from `chance`. */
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
   * Sunday first. A day without hours is closed; "00:00" to "24:00" is open all day; a close before the opening is on the
   * next day.
   */
  hours: (OpeningHours | null)[];
  /** Closed for good: it can still be found, but nobody can choose it. */
  isClosed?: boolean;
}

/** Times of the day as "07:30". */
export interface OpeningHours {
  open: string;
  close: string;
}

/** A year, make, model and engine: what parts are made for. */
export interface Vehicle {
  /** The id that the shop's catalogue understands. */
  catalogVehicleId: string;
  year: number;
  make: string;
  model: string;
  /** Empty while the customer leaves it open. */
  engine: string;
  generation: Generation;
}

/** Something that the shop sells. */
export interface Product {
  sku: string;
  /** The id that the cart knows it by. */
  productId: string;
  title: string;
  brand: string;
  partNumber: string;
  shelf: Shelf;
  /** Where on the vehicle it goes, such as "Front". */
  position?: string;
  /** What a vehicle must need for it to fit. Universal products have none. */
  fits?: { need: Need; value: string };
  /** Its page on the web site. */
  path: string;
  price: number;
  /** What it costs this week, when that is less. */
  salePrice?: number;
  /** What is paid back for the old part; 0 for most. */
  core: number;
  /** 0 without one, 999 for a lifetime. */
  warrantyMonths: number;
  isBestSeller: boolean;
  /** Reward dollars that it earns besides; 0 for most. */
  bonusReward: number;
  /** How many years ago it came into the shop. */
  age: number;
}

export interface Customer {
  profileId: string;
  /** Also the login. */
  email: string;
  /** Another login for the same account. */
  userName?: string;
  /** Empty as long as an account that a store has opened isn't complete. */
  password: string;
  /** In the link by which an account from a store is completed. */
  setupKey?: string;
  /** Since the last good one. */
  wrongPasswords?: number;
  /** The code that was sent to them last. */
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
  /** Missing for those who have not joined. The same object as in `world.memberships`. */
  rewards?: RewardsMembership;
  /** Rewards that the online account knows of without being linked to them: not yet, or the link is being made. */
  rewardsToLink?: 'unlinked' | 'started';
  /** News of the programme that they haven't confirmed yet: "TC" for its terms, "60" for its change. */
  rewardsAlerts?: string[];
  belongings: Belongings;
}

export interface RewardsMembership {
  rewardsId: string;
  /** Stands for the id in a list of found accounts, so that a stranger can't read it there. */
  linkingId?: string;
  /** Who joined. It may differ from what they wrote into their online account. */
  person: { firstName: string; lastName: string; phone: string; email: string; postalCode: string };
  /** Oldest first. */
  activity: RewardsActivity[];
}

export interface RewardsActivity {
  /** Of an order, its id. */
  transactionNumber: string;
  date: Date;
  kind: Order['kind'] | 'bonus';
  /** Takes back what the order has done. */
  isCancellation?: boolean;
  /** What counts towards credits. */
  qualifyingAmount: number;
  /** What was paid, as in the order history. */
  total?: number;
  credits: number;
  /** Reward dollars: gained above 0, used below. */
  reward: number;
  /** Those of them that came with a part. */
  bonus?: number;
}

/** What somebody has chosen, guest or customer. */
export interface Belongings {
  storeNumber?: string;
  garage: GarageVehicle[];
  preferredVehicleId?: string;
  /** The first match of a VIN, until the customer has seen it in their garage. */
  guessedVehicleId?: string;
  cart: CartLine[];
  savedItems: SavedItem[];
  /** Missing until something is put into the cart. */
  checkout?: Checkout;
  /** What was asked for and answered when the last order was placed. */
  lastPurchase?: { request: string; answer: object };
}

export interface GarageVehicle {
  /** Its id in this garage, not the catalogue's. */
  vehicleId: string;
  catalogVehicleId: string;
  subModel?: string;
  vin?: string;
  nickName?: string;
  color?: string;
  estimatedMileage?: number;
  /** How many miles it runs in the period. */
  mileageRate?: number;
  mileageRatePer?: MileagePeriod;
  drivingCondition?: 'normal' | 'severe';
  /** Whether the customer wants to be reminded of its maintenance. */
  sendIntervals?: boolean;
  /** Newest first. */
  services?: ServiceRecord[];
}

/** Something that was done to a vehicle. */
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
  /** Stays the same for life, in the placed order too. */
  id: string;
  sku: string;
  quantity: number;
  fulfillmentTypeId: DeliveryType;
  catalogVehicleId?: string;
  /** How the customer wants it, where it is made to order. */
  choices?: string;
}

export interface SavedItem {
  sku: string;
  catalogVehicleId?: string;
}

/** The order that is being put together. */
export interface Checkout {
  /** One purchase is two orders: what is picked up, and what is sent. */
  storeOrderId: string;
  onlineOrderId: string;
  billingAddress?: ContactAddress;
  shippingAddress?: ContactAddress;
  /** As they are written in `world.promoCodes`. */
  promoCodes: string[];
  /** Parts that were added as a deal. It ends when the cart no longer holds them. */
  bundles: Bundle[];
  /** Numbers of gift cards, in the order in which they pay. */
  giftCards: string[];
  /** Whether the rewards balance pays too. */
  usesRewards: boolean;
}

/** As the app sends it: a new field there is one here, too. An e-mail address isn't in all of them. */
export type ContactAddress = CheckoutAddress;

export interface Bundle {
  dealId: string;
  /** One for each slot of the deal. */
  parts: { sku: string; quantity: number }[];
}

/** What a line costs. All amounts are dollars in whole cents. */
export interface LinePrice {
  /** What one costs today. */
  unitPrice: number;
  /** The whole line at list price. */
  retailPrice: number;
  /** What is saved on the whole line. */
  discountPrice: number;
  coreUnitPrice: number;
  corePrice: number;
}

export interface OrderPrice {
  /** At list price. */
  subTotal: number;
  savingsPrice: number;
  /** What promo codes and bundles take off. */
  promotionsPrice: number;
  corePrice: number;
  /** By name, such as "STATE BATTERY SALES FEE". */
  stateAuthFees: Record<string, number>;
  /** All of the above together. */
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
  /** Where it is picked up, or was bought. */
  storeNumber?: string;
  /** On the receipt. */
  transactionNumber?: string;
  /** The rewards account that it counts for. */
  rewardsId?: string;
  billingAddress?: ContactAddress;
  shippingAddress?: ContactAddress;
  shipments: Shipment[];
  /** The number of its first order: what is picked up and what is sent are two orders of one purchase. */
  purchaseId: string;
  price: OrderPrice;
  payments: Payment[];
}

export interface Shipment {
  id: string;
  /** In the words of the order history, such as "READY TO SHIP". */
  status: string;
  /** As "2027-03-05". */
  deliveryDay?: string;
  trackingNumber?: string;
  lines: OrderLine[];
  /** With its taxes and fees. */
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
  /** The gift card or rewards account that gets it back after a cancel. */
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
  /** Of everything, or of the one part that it is for. */
  percentOff?: number;
  amountOff?: number;
  sku?: string;
  /** What the cart must hold at least. */
  minimum?: number;
  isExpired?: boolean;
}

/** Parts that cost less together: the first slot is the part that the deal is shown at. */
export interface Deal {
  id: string;
  name: string;
  /** Begins with what all of it costs together: the app shows that as the price. */
  description: string;
  /** As "2027-03-05". */
  expirationDay: string;
  slots: DealSlot[];
}

export interface DealSlot {
  id: string;
  quantity: number;
  /** The customer takes one of these. */
  skus: string[];
  /** What one piece costs in the deal, whichever it is; 0 when it is free. */
  price: number;
}

export interface Review {
  id: string;
  sku: string;
  rating: number;
  title: string;
  text: string;
  nickname: string;
  /** Of those that customers have sent in. */
  email?: string;
  date: Date;
  isRecommended?: boolean;
  vehicle?: string;
  /** The ids of the photos. */
  photos: string[];
  badge?: 'verifiedPurchaser' | 'incentivizedReview';
  /** How many found that it helps, and how many that it doesn't. */
  helpful: number;
  unhelpful: number;
}

/** What customers have added to the reviews, beside their own. */
export interface ReviewExtras {
  /** By the id of the review. */
  votes: Map<string, { helpful: number; unhelpful: number }>;
  /** By their ids. */
  photos: Map<string, { type: string; bytes: Uint8Array<ArrayBuffer> }>;
}
