import type { AccountEvents } from './accountEvents';
import type { AppEvents } from './appEvents';
import type { CartEvents } from './cartEvents';
import type { CheckoutEvents } from './checkoutEvents';
import type { NoData } from './eventData';
import type { HomeEvents } from './homeEvents';
import type { OrderEvents } from './orderEvents';
import type { AddToCart, ProductEvents } from './productEvents';
import type { RewardsEvents } from './rewardsEvents';
import type { SignInEvents } from './signInEvents';
import type { StoreEvents } from './storeEvents';
import type { VehicleEvents } from './vehicleEvents';

/** The data of each event, by the event's name. A new event goes into the file of its topic. */
export interface AnalyticsEvents
  extends
    AccountEvents,
    AppEvents,
    CartEvents,
    CheckoutEvents,
    HomeEvents,
    OrderEvents,
    ProductEvents,
    RewardsEvents,
    SignInEvents,
    StoreEvents,
    VehicleEvents {}

/** A press on a screen's back button: the name of the screen, followed by this ending. */
type BackClick = `${string}_back_click`;

export type EventName = keyof AnalyticsEvents | BackClick | `Add_to_Cart_${string}`;

type EventData<Name extends EventName> = Name extends keyof AnalyticsEvents
  ? AnalyticsEvents[Name]
  : Name extends BackClick
    ? NoData
    : AddToCart;

type Arguments<Data> = [
  ...(NoData extends Data ? [data?: Data] : [data: Data]),
  addScreenContext?: boolean,
  appCenterExtras?: object,
];

export type EventArguments<Name extends EventName> = Arguments<EventData<Name>>;
