/** The vehicle's data from the vehicle catalogue. It is stored unchanged, because catalogue requests send it back. */
export interface AcesVehicleAttributes {
  year: string;
  makeId: number;
  modelId: number;
  vehicleTypeId?: number;
  holvikVehicleId?: number;
  vehicleQuestionsIds?: {
    engineBaseId?: number;
    aspirationId?: number;
    cylinderHeadTypeId?: number;
    engineVinId?: number;
    subModelId?: number;
    driveTypeId?: number;
  };
  vehicleQuestionsNames?: {
    makeName?: string;
    modelName?: string;
    subModelName?: string;
    driveTypeName?: string;
    vehicleTypeName?: string;
  };
}

export const DrivingCondition = { severe: 'severe', normal: 'normal' } as const;
export type DrivingCondition = (typeof DrivingCondition)[keyof typeof DrivingCondition];

export const MileageRate = { day: 'Day', week: 'Week', month: 'Month', year: 'Year' } as const;
export type MileageRate = (typeof MileageRate)[keyof typeof MileageRate];

/**
 * A vehicle in the customer's garage. The data from the vehicle catalogue is also at the top level. Screens use
 * `displayName`, `aliasName`, `engine`, `imageURL` and `maintenance.currentMileage`. The same values are also stored
 * under the back end's names: `vehicleName`, `nickName`, `engineCylinder`, `vehicleImageURL` and `estimatedMileage`.
 */
export interface GarageVehicle extends Partial<Omit<AcesVehicleAttributes, 'year'>> {
  /** The id in the garage. `catalogVehicleId` is the id in the shop's catalogue. */
  vehicleId: string;
  catalogVehicleId?: string;
  displayName: string;
  vehicleName: string;
  aliasName: string;
  nickName: string;
  year: string;
  make: string;
  model: string;
  engine: string;
  engineCylinder: string;
  color: string;
  vin: string;
  imageURL: string;
  vehicleImageURL: string;
  estimatedMileage: string;
  maintenance: {
    drivingCondition: DrivingCondition;
    mileageRateType: MileageRate;
    sendIntervals: boolean;
    currentMileage: string;
    mileageRate: string;
  };
  hasRecalls?: boolean;
  hasRepairGuides?: boolean;
  hasSpecifications: boolean;
  hasComponents: boolean;
  acesVehicleAttributes?: AcesVehicleAttributes;
}
