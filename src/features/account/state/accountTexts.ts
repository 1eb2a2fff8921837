/** The account screen finds the action of a link by its title. */
export const ACCOUNT_WEBLINKS = {
  FAQ: "FAQ's",
  TC: 'Terms & Conditions',
  APP_SETTINGS: 'App Settings',
} as const;

export const CARD_MESSAGES = {
  contact: 'Contact Us',
  feedback: 'Feedback',
  rateApp: 'Rate this App',
} as const;

/** The cards have no routes. The account screen finds the action of a card by its title. */
export const ACCOUNT_CARDS = [
  { title: CARD_MESSAGES.contact, route: '' },
  { title: CARD_MESSAGES.feedback, route: '' },
  { title: CARD_MESSAGES.rateApp, route: '' },
] as const;

export const AUTH_ACCOUNT_LINKS = [
  { title: 'Kestrova Rewards', route: 'Rewards' },
  { title: 'Order History', route: 'OrderHistory' },
] as const;
export const AUTH_ACCOUNT_LINK_WARRANTY = [{ title: 'My Warranties', route: 'Warranty' }] as const;
export const GUEST_ACCOUNT_LINKS = [{ title: 'Track My Order', route: 'TrackOrder' }] as const;
