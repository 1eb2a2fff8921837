/*
 * Tells where components sit in a vehicle, from one table that serves all cars and trucks.
 * `componentsOf` numbers the entries, then drops those of a combustion engine if the vehicle is
 * electric. It returns an empty list without a vehicle or for other types, such as those that
 * aren't 'Car & Truck'. The entries are copied as they get their ids, so the table itself stays
 * unchanged.
 */
import type { Vehicle } from '../types';
import { typeOf } from '../vehicles/catalogueIds';

/** The place of a component, as a text and as a point on the drawing of the vehicle from the side (220 by 106). */
interface Component {
  /**
   * A variant follows after a comma, as in "Fuse Box, Interior", which keeps related entries
   * together in the alphabetical list.
   */
  name: string;
  /**
   * Whole sentences with a full stop, sometimes two.
   */
  place: string;
  /**
   * First x, then y, counted from the top left. The front of the vehicle is at the right, so the
   * horn has x = 202 and the spare tire 28. One point serves all bodies and is therefore
   * approximate.
   */
  at: [number, number];
  /** Missing in electric vehicles. */
  ofEngine?: true;
}

/**
 * The position in this list gives the id, counted from 1 before the filter. An electric vehicle
 * lacks 6 and 7, yet its "Diagnostic Connector" keeps the id 8. A new entry in the middle shifts
 * the ids of all that follow. The result keeps this order too.
 */
const components: Component[] = [
  {
    name: 'ABS Control Unit',
    place: 'Under the hood, between the left strut tower and the firewall.',
    at: [160, 50],
  },
  { name: 'Air Bag Module', place: 'On the floor tunnel, under the center console.', at: [112, 66] },
  { name: 'Battery', place: 'Under the hood, on the driver’s side, behind the headlight.', at: [186, 52] },
  {
    name: 'Brake Fluid Reservoir',
    place: 'On top of the master cylinder, at the firewall on the driver’s side.',
    at: [158, 46],
  },
  { name: 'Cabin Air Filter', place: 'Behind the glove box.', at: [146, 48] },
  {
    name: 'Camshaft Position Sensor',
    place: 'At the end of the cylinder head, next to the timing cover.',
    at: [176, 54],
    ofEngine: true,
  },
  {
    name: 'Crankshaft Position Sensor',
    place: 'Low on the engine block, beside the flywheel housing.',
    at: [172, 68],
    ofEngine: true,
  },
  { name: 'Diagnostic Connector', place: 'Under the dashboard, left of the steering column.', at: [142, 58] },
  {
    name: 'Engine Air Filter',
    place: 'In the black box on the side of the engine bay, where the intake hose begins.',
    at: [180, 48],
    ofEngine: true,
  },
  {
    name: 'Engine Control Module',
    place: 'Under the hood, on a bracket beside the battery.',
    at: [182, 56],
    ofEngine: true,
  },
  { name: 'Fuel Filter', place: 'In the fuel tank, as part of the pump.', at: [62, 70], ofEngine: true },
  {
    name: 'Fuel Pump',
    place: 'In the fuel tank. Reached from under the rear seat.',
    at: [66, 66],
    ofEngine: true,
  },
  { name: 'Fuse Box, Interior', place: 'At the left end of the dashboard, behind a cover.', at: [144, 52] },
  {
    name: 'Fuse Box, Under Hood',
    place: 'Beside the battery. The diagram is inside its lid.',
    at: [178, 50],
  },
  { name: 'Horn', place: 'Behind the front bumper, in front of the radiator.', at: [202, 64] },
  { name: 'Jack and Spare Tire', place: 'Under the cargo floor.', at: [28, 66] },
  {
    name: 'Oil Filter',
    place: 'Low on the engine block. Reached from below.',
    at: [178, 72],
    ofEngine: true,
  },
  {
    name: 'Oxygen Sensor, Downstream',
    place: 'In the exhaust pipe, behind the catalytic converter.',
    at: [120, 78],
    ofEngine: true,
  },
  {
    name: 'Oxygen Sensor, Upstream',
    place: 'In the exhaust manifold, before the catalytic converter.',
    at: [164, 70],
    ofEngine: true,
  },
  {
    name: 'Starter',
    place: 'Where the engine meets the transmission, below the intake.',
    at: [164, 66],
    ofEngine: true,
  },
  {
    name: 'Thermostat',
    place: 'At the engine’s end of the upper radiator hose.',
    at: [184, 58],
    ofEngine: true,
  },
  { name: 'Washer Fluid Reservoir', place: 'Under the hood, in front of the right wheel.', at: [192, 58] },
  {
    name: 'Wheel Speed Sensor, Front',
    place: 'At the hub of each front wheel, behind the rotor.',
    at: [166, 80],
  },
];

/** The components of this vehicle with a known place. */
export const componentsOf = (vehicle?: Vehicle) =>
  vehicle && typeOf(vehicle.generation.body) === 'Car & Truck'
    ? components
        .map((component, index) => ({ ...component, id: String(index + 1) }))
        .filter(({ ofEngine }) => !ofEngine || vehicle.engine !== 'Electric')
    : [];
