import type { updatePreferredStore } from '@/features/stores/state/storesSlice';

// The back end's replies about the session and the account, without the fields that the app doesn't use.

export interface PageHeaderReply {
  myAccountMap: {
    /** "true" for a guest; the boolean true doesn't count. */
    anonymous?: string | boolean;
    userType?: string;
    rewardsId?: string;
    profileId?: string;
  };
  /** The preferred store. If the customer has none, this has only the number `defaultStoreUS`. */
  storeDetails: Parameters<typeof updatePreferredStore>[0];
  /** The preferred vehicle. */
  vehicleMap?: {
    year?: string;
    make?: string;
    model?: string;
    engineCylinder?: string;
    vehicleId?: string;
    vehicleCount?: string;
  };
  miniCartMap: { itemCount: number };
  savedOrderMap?: { itemCount: number };
  /** The ids of the customer's segments. They decide which content Home shows. */
  cmsSegmentedContent?: string[] | null;
}

export interface AddressReply {
  address1?: string;
  address2?: string;
  city?: string;
  country?: string;
  firstName?: string;
  lastName?: string;
  middleName?: string;
  phoneNumber?: string;
  postalCode?: string;
  state?: string;
}

/** A notice of the rewards programme that the customer must see. */
export interface LoyaltyAccountAlert {
  alertType: string;
  status: string;
}

/** The reply to reading the account and to changing it. */
export interface CurrentUserReply {
  id?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  userType?: string;
  dateOfBirth?: string;
  email?: string;
  login?: string;
  /** "unset" while the customer hasn't chosen. */
  gender?: string;
  phone?: string;
  secondaryPhoneNumber?: string;
  customerID?: string;
  loyaltyAccountAlerts?: LoyaltyAccountAlert[] | null;
  addresses?: { items?: AddressReply[] };
  receivePromoAndSpecialEvents?: boolean;
  /** "1" for yes. */
  receivePromoPrint?: string;
}

/** Unlike in the reply, `addresses` is a list with one entry, whose `items` is the address. */
export interface EditProfileRequest {
  addresses: [
    {
      items: Required<
        Pick<AddressReply, 'address1' | 'address2' | 'city' | 'postalCode' | 'state' | 'phoneNumber'>
      >;
    },
  ];
  email?: string;
  firstName?: string;
  gender?: string;
  lastName?: string;
  /** "MM/DD/YYYY" */
  dateOfBirth?: string;
  middleName?: string;
  password?: string;
  receivePromoAndSpecialEvents?: boolean;
  receiveTSB?: boolean;
  receivePromoPrint?: '1' | '0';
}

/** Numbers come as text. */
export interface LoyaltyAccountReply {
  currentNumberOfCredits?: string;
  rewardBalance?: string;
  loyaltyCardNumber?: string;
  creditsPerReward?: string;
  numberOfCreditsNeedForNextReward?: string;
  planRewardDollarAmount?: string;
  nextRewardExpAmount?: string;
  nextCredExpAmount?: string;
  earnedRewardAmount?: string;
  speedometerUrl?: string;
  loyaltyPlanId?: string;
  nextCredExpDate?: string;
  nextRewardExpDate?: string;
}

export interface StatesReply {
  US?: { stateCode: string }[];
}
