import type { Visitor } from '@/core/session/userSlice';
import type { HomeRoutes, RootRoutes } from '../routes';

type OpenableRoutes = RootRoutes & HomeRoutes;

/** Routes that work without parameters. */
type BareRoute = {
  [Name in keyof OpenableRoutes]: object extends OpenableRoutes[Name]
    ? Name
    : undefined extends OpenableRoutes[Name]
      ? Name
      : never;
}[keyof OpenableRoutes];

/**
 * The screens that a link "home/<route>" may open. Not included are screens for a part, an order or a payment, screens that
 * need the camera, and screens that can't be closed without the customer's consent.
 */
export const linkableScreens = [
  'PurchaseModal',
  'StoreSavingsHome',
  'SearchModal',
  'StoreSearchModal',
  'AddVehicleBottomSheet',
  'FirstTime',
  'Notification',
  'StreamlinedLogin',
  'StreamlinedLoginModal',
  'SignInModal',
  'SignUpModal',
  'RegistrationCompletedModal',
  'SignInSignUpRewards',
  'RewardsBenefitsModal',
  'SpendToEarnBottomSheet',
  'ContactUsBottomSheet',
] as const satisfies readonly BareRoute[];

/**
 * Some screens open only for one kind of visitor. If a signed-in customer signed in again as somebody else, the new customer
 * would see the old one's searches. The welcome screen needs an account.
 */
export const requiredVisitors: Partial<Record<string, Visitor>> = {
  StreamlinedLogin: 'guest',
  StreamlinedLoginModal: 'guest',
  SignInModal: 'guest',
  SignUpModal: 'guest',
  SignInSignUpRewards: 'guest',
  RegistrationCompletedModal: 'signedIn',
} satisfies Partial<Record<(typeof linkableScreens)[number], Visitor>>;
