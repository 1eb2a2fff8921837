/*
 * Gathers the data that goes with a screen view: session, customer, garage, store, time, the
 * current and previous screen, and category levels. The session is awaited first; the store state
 * and the clock are read after it. Small helpers each turn one part into flat fields, and the
 * final object merges them in an order that decides which source wins.
 */
import { USER_TYPE } from '@/core/constants';
import { type Dayjs, dayjs } from '@/core/dayjs';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import type { UserState } from '@/core/session/userSlice';
import { getState } from '@/core/store/storeAccess';
import type { VehiclesState } from '@/features/garage/state/vehiclesSlice';
import { createVehicleData } from '../payloads/vehicleData';
import { getDeepLinkInfo, type ScreenInfo } from '../reporting/screenState';
import { getSessionInfo } from '../sessionInfo';

/**
 * The length of this list is also the greatest depth that is reported.
 */
const levelNames = ['Level 1', 'Level 2', 'Level 3', 'Level 4'];

/** Reads the categories from a page's name: "app:brakes:brake-pads" has two. Other pages have none. */
export function getCategoryLevels(pageType: string, pageName: string) {
  // The first piece, "app", is dropped. An empty page name splits into one empty piece, which
  // leaves no levels.
  const [, ...pieces] = pageType === 'category' ? pageName.split(':') : [];
  // Names deeper than four levels are not cut short but give no levels at all, as do those
  // starting with "app:top".
  const levels = pieces[0] === 'top' || pieces.length > levelNames.length ? [] : pieces;
  const [categoryLevel1 = '', categoryLevel2 = '', categoryLevel3 = '', categoryLevel4 = ''] = levels;
  // Two levels pick index 1, "Level 2". Without levels the index is -1, which finds nothing and
  // gives an empty string.
  return {
    categoryLevel1,
    categoryLevel2,
    categoryLevel3,
    categoryLevel4,
    categoryLevelName: levelNames[levels.length - 1] ?? '',
  };
}

/**
 * A customer without a user type counts as a guest. The loyalty plan is reported only along with a
 * rewards ID, and missing credits become "0".
 */
function describeCustomer({ customerInfo, loyaltyAccount }: UserState) {
  const { rewardsId, loyaltyPlanId, currentNumberOfCredits } = loyaltyAccount ?? {};
  return {
    loginStatus: parseInt(customerInfo.userType || String(USER_TYPE.GUEST), 10) !== USER_TYPE.GUEST,
    lucidAPI: 'true',
    rewardsId: rewardsId || '',
    loyaltyPlanId: rewardsId ? loyaltyPlanId : undefined,
    rewardsstatus: rewardsId ? 'Rewards Customer' : 'Non Rewards Customer',
    currentNumberOfCredits: String(currentNumberOfCredits || 0),
    atgprofileid: customerInfo.profileId || '',
  };
}

function describeGarage({ defaultVehicle, vehicles }: VehiclesState) {
  // The default vehicle is counted on top of the list, if it has an ID: two listed vehicles and a
  // default one give "3".
  const count = String(vehicles.length + (defaultVehicle?.vehicleId ? 1 : 0));
  return { ...createVehicleData(defaultVehicle), vehicleCount: count, userVehicleCount: count };
}

/** Uses dayjs, as the engine's own date formatting takes longer than rendering the screen. */
function describeMoment(now: Dayjs) {
  // The weekend check compares English day names, so it depends on dayjs using its English locale.
  const day = now.format('dddd');
  return {
    timeoftheday: now.format('hh:mm:ss A'),
    dayoftheweek: day,
    weekendorweekday: ['Saturday', 'Sunday'].includes(day) ? 'Weekend' : 'Weekday',
  };
}

/** The data of every screen view. Extra fields override the common ones, and those of a deep link override both. */
export async function prepareScreenTrackingData(
  screen: ScreenInfo,
  previous: ScreenInfo | null,
  errorMsg: string,
  extraData: object = {},
): Promise<Record<string, unknown>> {
  const { serverinfo, sessionID } = await getSessionInfo();
  // Read after the await, so that a link opened meanwhile is included.
  const { user, vehicles, stores } = getState();
  // The order matters, as a later field replaces an earlier one of the same name: a
  // `preferredstoreID` in the extra data wins over the one read from the store here. Without a
  // previous screen its fields are empty strings, not absent.
  return {
    serverinfo,
    sessionID,
    ...describeCustomer(user),
    ...describeGarage(vehicles),
    preferredstoreID: stores.preferredStore?.storeNum || '',
    preferredZipCode: stores.preferredStore?.zipCode || '',
    ...describeMoment(dayjs()),
    pageName: screen.pageName,
    siteSection: screen.siteSection,
    pageType: screen.pageType,
    previousPageName: previous?.pageName ?? '',
    previousSiteSection: previous?.siteSection ?? '',
    previousPageType: previous?.pageType ?? '',
    errorMsg,
    userType: user.customerInfo.userType || '',
    app_environment: ServiceModuleBridge.env ?? '',
    ...getCategoryLevels(screen.pageType, screen.pageName),
    ...extraData,
    ...getDeepLinkInfo().data,
  };
}
