/*
 * Finds a readable title for a screen and builds the browser window's title from it. Four sources
 * are tried in turn: the screen's own title, the web page it shows, a table of route names, and
 * the route name split into words. A new route therefore needs an entry in the table only if its
 * split name reads badly.
 */
import {
  CONTACT_URL,
  FAQ_URL,
  KV_REWARDS_PROGRAM_TERMS,
  PRIVACY_POLICY_URL,
  REWARDS_PROGRAM_RULES_URL,
  TERMS_AND_CONDITIONS_URL,
} from '@/core/constants';

/** For screens that have no title and whose route name would make a bad one. */
const titles: Partial<Record<string, string>> = {
  Tab: 'Kestrova',
  FirstTime: 'Welcome',
  SignInSignUpRewards: 'Join Kestrova Rewards',
  StandaloneRewardsNavigator: 'Kestrova Rewards',
  StreamlinedLogin: 'Sign In',
  StreamlinedLoginModal: 'Sign In',
  YMMEModal: 'Add Vehicle',
  YMMEAcesModal: 'Add Vehicle',
  YMMEYear: 'Select Year',
  YMMEMake: 'Select Make',
  YMMEModel: 'Select Model',
  YMMEEngine: 'Select Engine',
  AddVinManuallyModal: 'Enter VIN',
  WebViewModal: 'Web Page',
  StoreSavingsHome: 'Deals & Savings',
  StoreSavings: 'Deals & Savings',
  Shelf: 'Products',
  PurchaseModal: 'Cart',
  MiniCart: 'Added to cart!',
  OrderConfirmationModal: 'Thank you for your order!',
  QuantityCartButtonBottomSheet: 'Quantity',
  ChangeOrderTypeBottomSheet: 'Change Delivery Method',
  SFLGuestUserBottomSheet: 'Save for Later',
  SddTextUpdateBottomSheet: 'About Delivery Updates',
  PayPalModal: 'PayPal',
  BopusPickupInstruction: 'Pick Up Instructions',
  AndroidVideoScreenModal: 'Video',
};

/** Pages of the web site that the app opens. */
const pageTitles: Partial<Record<string, string>> = {
  [CONTACT_URL]: 'Contact Us',
  [FAQ_URL]: 'FAQ',
  [KV_REWARDS_PROGRAM_TERMS]: 'Rewards Program Rules',
  [PRIVACY_POLICY_URL]: 'Privacy Policy',
  [REWARDS_PROGRAM_RULES_URL]: 'Rewards Program Rules',
  [TERMS_AND_CONDITIONS_URL]: 'Terms & Conditions',
};

/**
 * The address comes either as a plain string or inside an object, and `getPageTitle` accepts both.
 */
type WebPageParams = { source?: string | { uri?: string } };

/**
 * The address must equal a key exactly: with an added query or slash it finds nothing, and the
 * next source is used. Routes without parameters also give undefined.
 */
function getPageTitle(params?: object) {
  const { source } = (params ?? {}) as WebPageParams;
  return pageTitles[(typeof source === 'string' ? source : source?.uri) ?? ''];
}

/** "LicensePlateLookupModal" becomes "License Plate Lookup". */
const toTitle = (routeName: string) =>
  routeName
    .replace(/(Modals?|BottomSheet|Navigator|Screen|View|Tab)+$/, '')
    .replace(/([a-z])(?=[A-Z])|([A-Z])(?=[A-Z][a-z])/g, '$1$2 ');

export const getScreenTitle = (
  options?: { title?: string },
  route?: { name: string; params?: object },
): string => {
  // Without a route the name is empty, and so is the title unless the options have one.
  const name = route?.name ?? '';
  // `||` also passes over an empty title, which `??` would keep. The page goes before the table,
  // so a `WebViewModal` with `FAQ_URL` is "FAQ" and not "Web Page". In split names, capitals in a
  // row stay together: "ABCPage" would become "ABC Page".
  return options?.title || getPageTitle(route?.params) || titles[name] || toTitle(name);
};

/** The title of a browser's window, which a screen reader reads first. */
export const documentTitle = {
  // "AddRewardsBottomSheet" has no entry in the table, so without a title of its own it gives "Add
  // Rewards | Kestrova".
  formatter: (...screen: Parameters<typeof getScreenTitle>): string =>
    `${getScreenTitle(...screen)} | Kestrova`,
};
