export { SUPPORT_PHONE_NUMBER } from '@/core/constants/retailer';

/** The account screen lists these, and knows a pressed one by its title. */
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

/** These open no screen: the account screen acts on the title. */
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

/** How the app names the kinds of orders. */
export const ORDER_TYPES = {
  ONLINEORDER: 'Online - Ship to Home',
  INSTOREORDER: 'In-Store Purchase',
  storeOrder: 'Online - Store Pickup',
} as const;

/** The kinds of purchases, with what the back end calls them. Empty stands for all. */
export const orderHistoryFilters = [
  { label: 'Show All', value: '' },
  { label: ORDER_TYPES.ONLINEORDER, value: 'ONLINEORDER' },
  { label: ORDER_TYPES.INSTOREORDER, value: 'INSTOREORDER' },
  { label: ORDER_TYPES.storeOrder, value: 'storeOrder' },
  { label: 'Returns', value: 'RETURN' },
] as const;

export const orderStatusFilters = [
  { label: 'All Orders', value: '' },
  { label: 'In Progress', value: 'INPROGRESS' },
  { label: 'Completed', value: 'COMPLETED' },
  { label: 'Cancelled', value: 'CANCELLED' },
  { label: 'Returns', value: 'RETURN' },
] as const;

/** The status texts of orders as the back end writes them. */
export const orderHistoryStatusDescriptions = Object.freeze({
  processing: 'PROCESSING',
  shipped: 'SHIPPED',
  complete: 'COMPLETE',
  cancelled: 'CANCELLED',
  initial: 'INITIAL',
  removed: 'REMOVED',
  ready: 'READY',
  inStorePicked: 'IN_STORE_PICKED',
  readyToShip: 'READY TO SHIP',
  cancellationInProgress: 'CANCELLATION IN PROGRESS',
  outForDelivery: 'OUT FOR DELIVERY',
  submitted: 'SUBMITTED',
  pickedup: 'PICKED UP',
  delivered: 'DELIVERED',
  readyForPickUp: 'READY FOR PICK UP',
  return: 'RETURN',
  delayed: 'DELAYED',
  unknownStatus: 'UNKNOWN STATUS',
  issueWithDelivery: 'ISSUE WITH DELIVERY',
});

/** Which status codes each status filter keeps. An order without pending action counts as both under way and done. */
export const orderHistoryStatusDescriptionsV3: Readonly<
  Record<'inProgress' | 'completed' | 'cancelled' | 'returns', readonly string[]>
> = Object.freeze({
  inProgress: [
    'PROCESSING',
    'PENDING_SHIPMENT',
    'NO_PENDING_ACTION',
    'READY',
    'OUT_FOR_DELIVERY',
    'SHIPPED_MULTIPLE',
    'UNKNOWN_STATUS',
    'DELAYED',
    'ISSUE_WITH_DELIVERY',
    'UNDELIVERABLE',
  ],
  completed: ['IN_STORE_PICKED', 'DELIVERED', 'NO_PENDING_ACTION', 'COMPLETE', 'DELIVERED_MULTIPLE'],
  cancelled: ['REMOVED', 'CANCELLED'],
  returns: ['RETURN'],
});

export const SERVICE_SUPPORT_OPENING_HOURS = [
  { day: 'Monday - Friday', hours: '7:00 AM - 7:00 PM CT' },
  { day: 'Saturday', hours: '7:00 AM - 7:00 PM CT' },
  { day: 'Sunday', hours: 'CLOSED' },
] as const;
