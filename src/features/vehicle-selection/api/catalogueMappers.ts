/*
 * Translates between the catalogue's wire format and the picker's sections, in both directions:
 * numeric ids become texts for the picker and numbers again in the request. Makes and models pass
 * through `toGroups`, which sorts them, whereas years, sub-models and engines keep the order of
 * the reply and give one section even if it has no entries. A null reply gives no sections for
 * makes and models but throws for the other steps.
 */
import type { AcesVehicleRequest } from '@/features/garage/api/wire';
import type { YmmeModel, YmmeSection, YmmeSectionItem } from '../state/ymmeRecords';
import type {
  EngineReply,
  MakeReply,
  MakesReply,
  ModelReply,
  ModelsReply,
  SubModelReply,
  YearsReply,
} from './wire';

/** Compares by character code, so that the order doesn't depend on the phone's language. */
export function alphabeticSorting<Entry>(list: readonly Entry[], key: keyof Entry): Entry[] {
  // Lower case puts "ford" before "Honda"; by plain character codes, capitals would come first.
  const textOf = (entry: Entry) => String(entry[key]).toLowerCase();
  // `sort` works in place, so a copy protects the caller's list. For "ford" and "Acura" the
  // comparison gives 1 - 0 = 1, which puts "Acura" first. Equal texts give 0 and keep their order.
  return [...list].sort(
    (one, other) => Number(textOf(one) > textOf(other)) - Number(textOf(one) < textOf(other)),
  );
}

/** Converts the groups to sections, and leaves out empty ones. */
const toGroups = <Entry>(
  groups: Record<string, Entry[] | undefined>,
  key: keyof Entry,
  toItem: (entry: Entry) => YmmeSectionItem,
): YmmeSection[] =>
  Object.entries(groups).flatMap(([title, list]) =>
    list?.length ? [{ title, data: alphabeticSorting(list, key).map(toItem) }] : [],
  );

export const mapYearsResponse = (years: YearsReply): YmmeSection[] => [
  { title: 'Year', data: years.map((year) => ({ id: year, title: year })) },
];

/**
 * The order of the keys is the order of the sections, so the popular makes come first.
 */
export const mapMakesResponse = (reply?: MakesReply | null): YmmeSection[] =>
  toGroups<MakeReply>(
    { 'Popular Makes': reply?.popularMakes, 'All Makes': reply?.otherMakes },
    'makeName',
    ({ makeId, makeName }) => ({ id: String(makeId), title: makeName }),
  );

/**
 * The title prefers `modelDisplayName`, but the order follows `modelName`. `??` falls back only
 * for null or a missing name, not for an empty one.
 */
export const mapModelsResponse = (reply?: ModelsReply | null): YmmeSection[] =>
  toGroups<ModelReply>(
    { 'Popular Models': reply?.popularModels, 'All Models': reply?.otherModels },
    'modelName',
    ({ modelId, modelName, modelDisplayName, vehicleTypeId }) => ({
      id: String(modelId),
      title: modelDisplayName ?? modelName,
      vehicleTypeId,
    }),
  );

export const mapSubModelsResponse = (subModels: SubModelReply[]): YmmeSection[] => [
  {
    title: 'Sub Models',
    data: subModels.map(({ subModelId, subModelName, vehicleTypeId }) => ({
      id: String(subModelId),
      title: subModelName,
      vehicleTypeId,
    })),
  },
];

/**
 * `id` holds only the base id of the engine. The item also carries the fields that
 * `mapVehiclePayload` later expects in the model under the same names.
 */
export const mapEnginesResponse = (engines: EngineReply[]): YmmeSection[] => [
  {
    title: 'Engine',
    data: engines.map(
      ({ engineIds, engineName, driveTypeId, driveTypeName, regionName, holvikVehicleId }) => ({
        id: String(engineIds.engineBaseId),
        title: engineName,
        driveTypeId,
        driveTypeName,
        regionName,
        engineIds,
        holvikVehicleId,
      }),
    ),
  },
];

/**
 * `Number('')` is 0, so without the check a skipped sub-model would be sent as id 0. Undefined
 * leaves the field out of the JSON.
 */
const toNumber = (text?: string) => (text ? Number(text) : undefined);

/** Converts the choices to the request that adds the vehicle to the garage. */
export function mapVehiclePayload({
  ymmeModel,
  vehicleType,
}: {
  ymmeModel: YmmeModel;
  vehicleType: string;
}): AcesVehicleRequest {
  // Copies just these four ids, so other fields of `engineIds` don't get into the request. If no
  // engine was chosen, all four are undefined.
  const { engineBaseId, aspirationId, cylinderHeadTypeId, engineVinId } = ymmeModel.engineIds ?? {};
  return {
    acesVehicleAttributes: {
      engineIds: { engineBaseId, aspirationId, cylinderHeadTypeId, engineVinId },
      engineName: ymmeModel.engine,
      year: toNumber(ymmeModel.year),
      makeId: Number(ymmeModel.makeId),
      makeName: ymmeModel.make ?? '',
      modelId: Number(ymmeModel.modelId),
      modelName: ymmeModel.model ?? '',
      subModelId: toNumber(ymmeModel.subModelId),
      subModelName: ymmeModel.subModel,
      driveTypeId: ymmeModel.driveTypeId,
      driveTypeName: ymmeModel.driveTypeName,
      holvikVehicleId: ymmeModel.holvikVehicleId,
      regionName: ymmeModel.regionName,
      vehicleTypeName: vehicleType,
      vehicleTypeId: ymmeModel.vehicleTypeId,
    },
  };
}
