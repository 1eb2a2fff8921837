/*
 * Looks up the recalls of a vehicle in a table that is written by hand. The lookup cuts the last
 * digit off the catalogue id, so that vehicles which differ only in their engine share one list.
 * Nothing is sorted or copied on the way: a caller gets the very array in the table, in the order
 * in which it was written.
 */
import type { Vehicle } from '../types';

/**
 * The fields are plain text for display. The date puts the month first, so comparing two of them
 * as strings doesn't give their order in time.
 */
interface Recall {
  id: string;
  title: string;
  /** Written as "MM/DD/YYYY". */
  date: string;
  defect: string;
  risk: string;
  remedy: string;
}

/**
 * Must stand above the table, whose remedies read it while the module loads.
 */
const freeOfCharge = 'Dealers will do the work free of charge.';

/** Invented recalls by the vehicle's catalogue id without the last digit (the engine), the newest first. */
const recalls: Record<string, Recall[]> = {
  // 2019 Honda Civic
  330119: [
    {
      id: 'SAMPLE-2301',
      title: 'Fuel Pump May Fail',
      date: '12/01/2023',
      defect: 'The impeller of the fuel pump can swell and touch the pump’s housing.',
      risk: 'The engine may stall while driving, which increases the risk of a crash.',
      remedy: `The fuel pump is replaced. ${freeOfCharge}`,
    },
    {
      id: 'SAMPLE-2007',
      title: 'Rearview Camera Image May Not Display',
      date: '08/14/2020',
      defect: 'The display can stay dark when the vehicle is put into reverse.',
      risk: 'The driver sees less of what is behind the vehicle.',
      remedy: `The software of the display is updated. ${freeOfCharge}`,
    },
  ],
  // 2015 Ford F-150
  160115: [
    {
      id: 'SAMPLE-1612',
      title: 'Brake Master Cylinder May Leak',
      date: '05/25/2016',
      defect: 'Brake fluid can leak from the master cylinder into the brake booster.',
      risk: 'The front brakes lose force, and the vehicle needs a longer distance to stop.',
      remedy: `The master cylinder is replaced. ${freeOfCharge}`,
    },
  ],
};

/**
 * An id of 3301192 is cut to 330119 and finds the first entry, because number keys of an object
 * are turned into strings. A vehicle without an entry gets an empty list. Callers must not sort or
 * change the result in place, since that would alter the table for all later calls. New entries
 * belong at the top of their list, because nothing here puts them in order.
 */
export const recallsOf = ({ catalogVehicleId }: Vehicle): Recall[] =>
  recalls[catalogVehicleId.slice(0, -1)] ?? [];
