/*
 * Four sample vehicles, and the registrations that lead to them by VIN or by plate and state. The
 * two lists share only `catalogVehicleId`.
 */
import type { Registration, Vehicle } from './types';

export const vehicles: readonly Vehicle[] = [
  {
    catalogVehicleId: '3310192',
    year: 2019,
    make: 'Honda',
    model: 'Civic',
    subModel: 'LX',
    engine: '2.0L 4 cyl',
  },
  {
    catalogVehicleId: '2715304',
    year: 2015,
    make: 'Ford',
    model: 'F-150',
    subModel: 'XLT',
    engine: '5.0L V8',
  },
  {
    catalogVehicleId: '3218047',
    year: 2018,
    make: 'Toyota',
    model: 'Camry',
    subModel: 'SE',
    engine: '2.5L 4 cyl',
  },
  {
    catalogVehicleId: '2412660',
    year: 2012,
    make: 'Jeep',
    model: 'Wrangler',
    subModel: 'Sport',
    engine: '3.6L V6',
  },
];

/**
 * Each `catalogVehicleId` must also occur in `vehicles`; the compiler can't check this, because
 * the ids are plain strings. For example, plate TRK205 in NE leads to 2715304, the 2015 Ford
 * F-150.
 */
export const registrations: readonly Registration[] = [
  { vin: '19XFC2F64KE214735', plate: 'XKR418', state: 'NE', catalogVehicleId: '3310192' },
  { vin: '1FTEW1EF5FFB38162', plate: 'TRK205', state: 'NE', catalogVehicleId: '2715304' },
  { vin: '4T1B11HKXJU105894', plate: 'HBM772', state: 'IA', catalogVehicleId: '3218047' },
  { vin: '1C4AJWAGXCL187203', plate: 'JPW931', state: 'NE', catalogVehicleId: '2412660' },
];
