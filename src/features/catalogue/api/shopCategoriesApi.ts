/*
 * Loads the category levels of the shop from one of two services. `isAces` picks the service on
 * each call, and the matching mapper turns its reply into the same `CategoryLevel`, so callers
 * don't see the difference. The vehicle catalogue also gets the customer's store, vehicle and
 * segments, read from the store at the time of the request. Failures are reported here and then
 * passed on, except for the popular categories, which become null.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { isAces } from '@/core/configuration/isAces';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { defaultRAParams, URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { cmsSegmentsSelector } from '@/core/session/userSlice';
import { getState } from '@/core/store/storeAccess';
import { getAcesVehicle } from '@/features/garage/state/getAcesVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { PopularCategory, ShopCategory } from '../state/shopCategoriesSlice';
import type { BrowseCategoriesReply, NavigationMenusReply, TopNavReply } from './categoryWire';
import {
  type CategoryLevel,
  mapNextShopCategoriesAces,
  mapNextShopCategoriesRA,
  mapPopularShopCategories,
} from './shopCategoryMappers';

/**
 * Anything can be thrown, so the message may be undefined even though the cast says `Error`.
 */
const getMessage = (error: unknown) => (error as Error | undefined)?.message;

/** The parameters that describe the customer to the vehicle catalogue. */
function getAcesParams() {
  const state = getState();
  const vehicle = getDefaultVehicle(state);
  // A store id that is empty, zero or not a number becomes undefined. The path needs both make and
  // model; with only one of them it is undefined too.
  return {
    storeId: Number(getStoreId(state)) || undefined,
    ...getAcesVehicle(),
    makeModelYearPath: vehicle?.make && vehicle.model ? `${vehicle.make}/${vehicle.model}` : undefined,
    vehicleQuestions: '',
    recordType: 'APP',
    userSegments: cmsSegmentsSelector(state).join(','),
  };
}

/**
 * Later spreads win: the caller's parameters replace the defaults, and the customer's parameters
 * replace both.
 */
const readAces = (params: object) =>
  getRequest<BrowseCategoriesReply>(URLBuilderNew.getShopCategoriesAcesUrl(), {
    ...defaultRAParams,
    ...params,
    ...getAcesParams(),
  });

/**
 * Adds nothing about the customer, so a caller has to pass the vehicle itself, as
 * `fetchNextShopCategories` does.
 */
const readDiscovery = (params: object) =>
  getRequest<NavigationMenusReply>(URLBuilderRA.getShopCategoriesUrl(), { ...defaultRAParams, ...params });

async function readRoot(): Promise<CategoryLevel> {
  if (isAces())
    return mapNextShopCategoriesAces({
      categoriesResponse: await readAces({ preview: false }),
      rootLevel: true,
    });
  // The `true` marks the root, where all categories of the reply form the level instead of the
  // first one's children.
  return mapNextShopCategoriesRA(
    await readDiscovery({ preview: false, includeSubCategoryResponse: false }),
    true,
  );
}

/** Popular categories are optional. Null after a failure. */
async function readPopular(): Promise<PopularCategory[] | null> {
  try {
    return mapPopularShopCategories(
      await getRequest<TopNavReply>(URLBuilderRA.getPopularShopCategoriesUrl()),
    );
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}

/** Loads the first level of the shop and the popular categories. */
export async function fetchShopCategories(): Promise<{
  allCategories: ShopCategory[];
  popularCategories: PopularCategory[] | null;
}> {
  try {
    // Both requests run at the same time. `readPopular` turns a failed request into null, so such
    // a failure doesn't cost the customer the first level, whereas a failure of `readRoot` rejects
    // the whole call. The root's own `popularRefinements` aren't used.
    const [{ refinements }, popularCategories] = await Promise.all([readRoot(), readPopular()]);
    return { allCategories: refinements, popularCategories };
  } catch (error) {
    notifyAboutError(`fetchShopCategories error: ${getMessage(error)}`);
    throw error;
  }
}

/**
 * Loads the level below a category. Only the older service uses `vehicleId`, the vehicle catalogue reads the default
 * vehicle from the store.
 */
export async function fetchNextShopCategories(
  category: ShopCategory,
  vehicleId = '',
): Promise<CategoryLevel> {
  try {
    if (isAces())
      return mapNextShopCategoriesAces({
        categoriesResponse: await readAces({ categoryIdPath: category.id }),
        rootLevel: false,
      });
    return mapNextShopCategoriesRA(
      await readDiscovery({
        taxonomyPath: category.seoUrl,
        preview: false,
        includeSubCategoryResponse: false,
        vehicleId,
      }),
    );
  } catch (error) {
    notifyAboutError(`error in fetchNextShopCategories: ${getMessage(error)}`);
    // Unlike `fetchShopCategories`, which rethrows the same error, this wraps it. The message
    // stays, or becomes "Unknown Error" if it is empty, and the original is kept as `cause`.
    throw new Error(getMessage(error) || 'Unknown Error', { cause: error });
  }
}
