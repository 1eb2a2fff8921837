import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import {
  lastPage,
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
} from './wire';

const PARTS_PER_PAGE = 10;

/** Reads a list; one that can't be had is empty. */
async function readList<Reply, Item>(url: string, pick: (reply: Reply) => Item[], query?: object) {
  try {
    return pick(await getRequest<Reply>(url, query)) ?? [];
  } catch {
    return [];
  }
}

export async function getRepairGuides(vehicle?: GarageVehicle | null): Promise<RepairGuideEntry[]> {
  if (!vehicle) return [];
  const url = URLBuilderNew.userVehicleRepairGuideUrl(vehicle.vehicleId);
  return readList(url, ({ chapters }: { chapters: ChapterReply[] }) => chapters.map(mapGetRepairGuides));
}

const readGuidePage = (pageId: string) =>
  getRequest<RepairGuideReply>(URLBuilderNew.userVehicleRepairGuideDetailsUrl(pageId));

export async function getRepairGuidesDetails(pageId: string, level: number): Promise<RepairGuidePage> {
  try {
    return mapGetRepairGuideDetails(await readGuidePage(pageId), level, pageId);
  } catch {
    return lastPage;
  }
}

/** The text of a guide's page, as HTML. */
export async function getRepairGuidesDetailsItem({ pageId }: RepairGuideEntry): Promise<string | undefined> {
  try {
    return (await readGuidePage(pageId)).bodyContent;
  } catch {
    return undefined;
  }
}

export const getCarSpecificationCategory = (catalogVehicleId: string, categoryId?: string) =>
  readList(
    URLBuilderNew.getCarSpecificationCategoryUrl(catalogVehicleId),
    (reply: { specificationCategoryList: SpecificationCategory[] }) => reply.specificationCategoryList,
    { categoryId },
  );

export const getCarSpecificationDetails = (catalogVehicleId: string, specificationId: string) =>
  readList(
    URLBuilderNew.getCarSpecificationDetailsUrl(catalogVehicleId, specificationId),
    (reply: { specificationDetails: SpecificationDetail[] }) => reply.specificationDetails,
  );

export const getComponentsLocation = (catalogVehicleId: string, startIndex = 0) =>
  readList(
    URLBuilderNew.getComponentsLocationUrl(catalogVehicleId),
    (reply: { partList: ComponentPart[] }) => reply.partList,
    { startIndex, numItems: startIndex + PARTS_PER_PAGE },
  );

export async function getComponentLocationDetails(
  catalogVehicleId: string,
  partId: string,
): Promise<ComponentDetails | undefined> {
  try {
    const { count, componentList } = await getRequest<{ count: number; componentList: ComponentDetails[] }>(
      URLBuilderNew.getComponentLocationDetailsUrl(catalogVehicleId, partId),
    );
    return count ? componentList[0] : undefined;
  } catch {
    return undefined;
  }
}
