import { dayjs } from '@/core/dayjs';
import { formatDay } from '@/core/days';
import { sanitizePhoneNumber } from '@/core/formatters';
import type {
  AddressReply,
  CurrentUserReply,
  EditProfileRequest,
  LoyaltyAccountAlert,
  LoyaltyAccountReply,
} from './wire';

/** For a guest, nearly all fields are empty. */
export interface CustomerInfo {
  firstName?: string;
  profileId?: string;
  /** Never set from the account. The page header and the loyalty account have it. */
  rewardsId: string | null;
  /** A `USER_TYPE` as text. */
  userType?: string;
  dateOfBirth: string | null;
  email?: string | null;
  gender?: string | null;
  genderSelected: boolean;
  lastName?: string | null;
  login?: string | null;
  middleName?: string | null;
  mobilePhoneNumber?: string | null;
  phoneNumber?: string | null;
  customerID?: string | null;
  /** Empty when there are no alerts. Null or missing when the back end hasn't checked yet. */
  loyaltyAccountAlerts?: LoyaltyAccountAlert[] | null;
}

export interface AddressInfo {
  address1?: string;
  address2: string;
  city?: string;
  country?: string;
  firstName: string;
  lastName: string;
  middleName: string;
  phoneNumber?: string;
  postalCode?: string;
  state?: string;
}

export interface LoyaltyAccountInfo {
  currentNumberOfCredits: number;
  rewardBalance: number;
  rewardsId?: string;
  creditsPerReward: number;
  numberOfCreditsNeedForNextReward: number;
  planRewardDollarAmount?: string;
  nextRewardExpAmount: number;
  nextCredExpAmount: number;
  earnedRewardAmount?: string;
  speedometerUrl?: string;
  loyaltyPlanId?: string;
  /** "March 5, 2025", or empty. */
  nextCredExpDate: string;
  nextRewardExpDate: string;
}

/** The advertising that the customer has agreed to. */
export interface SubscriptionInfo {
  receivePromoAndSpecialEvents: boolean;
  receivePromoPrint: boolean;
}

/** The password is write-only. */
export type EditedProfile = Partial<CustomerInfo> & { password?: string };
export type EditedSubscriptions = Partial<SubscriptionInfo> & { receiveTSB?: boolean };

export const mapNewCustomerInfo = (reply: CurrentUserReply): CustomerInfo => ({
  firstName: reply.firstName,
  profileId: reply.id,
  rewardsId: '',
  userType: reply.userType,
  dateOfBirth: reply.dateOfBirth ?? '',
  email: reply.email,
  gender: reply.gender,
  genderSelected: reply.gender !== 'unset',
  lastName: reply.lastName,
  login: reply.login,
  middleName: reply.middleName,
  mobilePhoneNumber: reply.secondaryPhoneNumber,
  phoneNumber: reply.phone,
  customerID: reply.customerID,
  loyaltyAccountAlerts: reply.loyaltyAccountAlerts,
});

export const mapNewAddressInfo = (reply: AddressReply): AddressInfo => ({
  address1: reply.address1,
  address2: reply.address2 ?? '',
  city: reply.city,
  country: reply.country,
  firstName: reply.firstName ?? '',
  lastName: reply.lastName ?? '',
  middleName: reply.middleName ?? '',
  phoneNumber: reply.phoneNumber,
  postalCode: reply.postalCode,
  state: reply.state,
});

const toInteger = (text?: string) => (text ? parseInt(text, 10) : 0);
const toDecimal = (text?: string) => (text ? parseFloat(text) : 0);
const toLongDate = (text?: string) => formatDay(text, 'MMMM D, YYYY');

export const mapNewLoyaltyAccountInfo = (reply: LoyaltyAccountReply): LoyaltyAccountInfo => ({
  currentNumberOfCredits: toInteger(reply.currentNumberOfCredits),
  rewardBalance: toDecimal(reply.rewardBalance),
  rewardsId: reply.loyaltyCardNumber,
  creditsPerReward: toDecimal(reply.creditsPerReward),
  numberOfCreditsNeedForNextReward: toDecimal(reply.numberOfCreditsNeedForNextReward),
  planRewardDollarAmount: reply.planRewardDollarAmount,
  nextRewardExpAmount: toDecimal(reply.nextRewardExpAmount),
  nextCredExpAmount: toInteger(reply.nextCredExpAmount),
  earnedRewardAmount: reply.earnedRewardAmount,
  speedometerUrl: reply.speedometerUrl,
  loyaltyPlanId: reply.loyaltyPlanId,
  nextCredExpDate: toLongDate(reply.nextCredExpDate),
  nextRewardExpDate: toLongDate(reply.nextRewardExpDate),
});

const toBirthday = (text?: string | null) => {
  const date = dayjs(text || null, 'MM/DD/YYYY', true);
  return date.isValid() ? date.format('MM/DD/YYYY') : undefined;
};

/** Empty personal data is left out, so that it can't overwrite the server's. The address is always sent. */
export const mapToEditProfileType = (
  profile: EditedProfile,
  address: Partial<AddressInfo>,
  subscriptions: EditedSubscriptions | null,
): EditProfileRequest => ({
  addresses: [
    {
      items: {
        address1: address.address1 ?? '',
        address2: address.address2 ?? '',
        city: address.city ?? '',
        postalCode: address.postalCode ?? '',
        state: address.state ?? '',
        phoneNumber: sanitizePhoneNumber(profile.phoneNumber ?? ''),
      },
    },
  ],
  email: profile.email || undefined,
  firstName: profile.firstName || undefined,
  gender: profile.gender || undefined,
  lastName: profile.lastName || undefined,
  dateOfBirth: toBirthday(profile.dateOfBirth),
  middleName: profile.middleName || undefined,
  password: profile.password || undefined,
  // Also sent when false, so that the customer can switch promotions off.
  // Not sent before the subscriptions were read, as that would switch them off unasked.
  ...(subscriptions && {
    receivePromoAndSpecialEvents: subscriptions.receivePromoAndSpecialEvents ?? false,
    receiveTSB: subscriptions.receiveTSB || undefined,
    receivePromoPrint: subscriptions.receivePromoPrint ? '1' : '0',
  }),
});
