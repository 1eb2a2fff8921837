import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { required } from '@/core/http/required';
import { getRequest } from '@/core/http/requests';
import {
  mapGetRepairGuideDetails,
  mapGetRepairGuides,
  type RepairGuideEntry,
  type RepairGuidePage,
} from './repairGuideMappers';
import type {
  ChapterReply,
  ComponentDetails,
  ComponentPart,
  RepairGuideReply,
  SpecificationCategory,
  SpecificationDetail,
  VehicleRecall,
} from './wire';

// All functions here reject after a failure, so that it isn't taken for an empty result.

const PARTS_PER_PAGE = 10;

export async function getRepairGuides(vehicleId: string): Promise<RepairGuideEntry[]> {
  const url = URLBuilderNew.userVehicleRepairGuideUrl(vehicleId);
  const { chapters } = await getRequest<{ chapters?: ChapterReply[] }>(url);
  return (chapters ?? []).map(mapGetRepairGuides);
}

/** Loads what an entry opens, where `level` is the depth of that entry: more entries, or a text. */
export async function getRepairGuidesDetails(pageId: string, level: number): Promise<RepairGuidePage> {
  const reply = await getRequest<RepairGuideReply>(URLBuilderNew.userVehicleRepairGuideDetailsUrl(pageId));
  return mapGetRepairGuideDetails(reply, level, pageId);
}

export async function getCarSpecificationCategory(
  catalogVehicleId: string,
  categoryId?: string,
): Promise<SpecificationCategory[]> {
  const url = URLBuilderNew.getCarSpecificationCategoryUrl(catalogVehicleId);
  const reply = await getRequest<{ specificationCategoryList?: SpecificationCategory[] }>(url, {
    categoryId,
  });
  return reply.specificationCategoryList ?? [];
}

export async function getCarSpecificationDetails(
  catalogVehicleId: string,
  specificationId: string,
): Promise<SpecificationDetail[]> {
  const url = URLBuilderNew.getCarSpecificationDetailsUrl(catalogVehicleId, specificationId);
  const reply = await getRequest<{ specificationDetails?: SpecificationDetail[] }>(url);
  return reply.specificationDetails ?? [];
}

export async function getComponentsLocation(
  catalogVehicleId: string,
  startIndex = 0,
): Promise<ComponentPart[]> {
  const url = URLBuilderNew.getComponentsLocationUrl(catalogVehicleId);
  const query = { startIndex, numItems: startIndex + PARTS_PER_PAGE };
  return (await getRequest<{ partList?: ComponentPart[] }>(url, query)).partList ?? [];
}

/** Undefined for a part that the back end doesn't know. */
export async function getComponentLocationDetails(
  catalogVehicleId: string,
  partId: string,
): Promise<ComponentDetails | undefined> {
  const url = URLBuilderNew.getComponentLocationDetailsUrl(catalogVehicleId, partId);
  const reply = await getRequest<{ count: number; componentList: ComponentDetails[] }>(url);
  return reply.count ? reply.componentList[0] : undefined;
}

/** Rejects a reply without a list: an owner who misses a recall may drive an unsafe car. */
export async function getVehicleRecalls(vehicleId: string): Promise<VehicleRecall[]> {
  const url = URLBuilderNew.getVehicleRecallsUrl(vehicleId);
  return required((await getRequest<{ recalls?: VehicleRecall[] }>(url)).recalls, 'recalls');
}

/** The full text of a recall. It is HTML from outside: show it only with `RepairGuideText`. */
export async function getVehicleRecallDetails(recallId: string, vehicleId: string): Promise<string> {
  const url = URLBuilderNew.getVehicleRecallDetailsUrl(vehicleId, recallId);
  const { result } = await getRequest<{ result?: string }>(url);
  if (!result) throw new Error(`Recall ${recallId} has no text`);
  return result;
}
