/** What the vehicle catalogue knows of a vehicle, as received: catalogue requests send it back. */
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
 * A vehicle of the customer's garage. What the vehicle catalogue knows of it stands at the top level too. `vehicleName`,
 * `nickName`, `engineCylinder`, `vehicleImageURL` and `estimatedMileage` are the back end's names for `displayName`,
 * `aliasName`, `engine`, `imageURL` and `maintenance.currentMileage`: screens read these.
 */
export interface GarageVehicle extends Partial<Omit<AcesVehicleAttributes, 'year'>> {
  /** Its id in the garage; `catalogVehicleId` is the one that the shop's catalogue understands. */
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
