import type { Shelf } from './catalogue/categories';
import type { Generation } from './vehicles/makeTable';
import type { Need } from './vehicles/needs';

/** The sample data: one world, in which everything that refers to something finds it. */
export interface World {
  stores: readonly Store[];
  vehicles: readonly Vehicle[];
  products: readonly Product[];
  customers: Customer[];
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
  /** Sunday first. A day without hours is closed; "00:00" to "24:00" is open all day. */
  hours: (OpeningHours | null)[];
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
  isRecommended: boolean;
  /** How many years ago it came into the shop. */
  age: number;
}

export interface Customer {
  profileId: string;
  /** Also the login. */
  email: string;
  password: string;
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
  /** Missing for those who have not joined. */
  rewards?: RewardsMembership;
  belongings: Belongings;
}

export interface RewardsMembership {
  rewardsId: string;
  /** Oldest first. */
  activity: RewardsActivity[];
}

export interface RewardsActivity {
  transactionNumber: string;
  date: Date;
  kind: 'inStore' | 'shipToHome' | 'storePickup' | 'return' | 'bonus';
  /** What counts towards credits. */
  qualifyingAmount: number;
  credits: number;
  /** Reward dollars: gained above 0, used below. */
  reward: number;
}

/** What somebody has chosen, guest or customer. */
export interface Belongings {
  storeNumber?: string;
  garage: GarageVehicle[];
  preferredVehicleId?: string;
  cart: CartLine[];
  savedItems: SavedItem[];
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
  sku: string;
  quantity: number;
  fulfillmentTypeId: number;
  catalogVehicleId?: string;
}

export interface SavedItem {
  sku: string;
  catalogVehicleId?: string;
}
