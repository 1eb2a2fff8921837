import type { Visitor } from '@/core/session/userSlice';
import type { HomeRoutes, RootRoutes } from '../routes';

type OpenableRoutes = RootRoutes & HomeRoutes;

/** Routes that show something sensible when they are opened without parameters. */
type BareRoute = {
  [Name in keyof OpenableRoutes]: object extends OpenableRoutes[Name]
    ? Name
    : undefined extends OpenableRoutes[Name]
      ? Name
      : never;
}[keyof OpenableRoutes];

/**
 * What a link "home/<route>" may open. Not here: whatever belongs to a part, an order or a payment, needs the camera's
 * permission first, or can't be left before something has been agreed to.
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

/** Whom these are of use to: signing in over somebody would leave their searches to the next, and a welcome names an account. */
export const requiredVisitors: Partial<Record<string, Visitor>> = {
  StreamlinedLogin: 'guest',
  StreamlinedLoginModal: 'guest',
  SignInModal: 'guest',
  SignUpModal: 'guest',
  SignInSignUpRewards: 'guest',
  RegistrationCompletedModal: 'signedIn',
} satisfies Partial<Record<(typeof linkableScreens)[number], Visitor>>;
