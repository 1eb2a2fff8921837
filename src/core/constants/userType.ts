/** The types of accounts. Replies have them as text. */
export const USER_TYPE = {
  UNDEFINED_USER_TYPE: 0,
  GUEST: 3,
  /** An online account without rewards. */
  TARNEX_USER: 4,
  LOYALTY_USER: 5,
  TARNEX_LOYALTY_LINK_STARTED: 6,
  /** An online account linked to a rewards account. */
  TARNEX_LOYALTY_LINK_COMPLETED: 7,
  NEW_TARNEX_FROM_LOYATY: 8,
  TARNEX_LOYALTY_SEEM_PASSWD: 9,
  NEW_LOYALTY_FROM_TARNEX: 10,
  NEW_TARNEX_USER: 11,
  TARNEX_USER_MX: 12,
  TARNEX_USER_INTERAL_MERGED: 13,
  TARNEX_DUPLICATE_SITE_USER: 14,
  TARNEX_INACTIVE_USER: 15,
  TARNEX_USER_NO_SERVICES: 16,
  // Only these two can be looked up by the reply's text. Convert the others to numbers first.
  '4': 4,
  '7': 7,
} as const;
