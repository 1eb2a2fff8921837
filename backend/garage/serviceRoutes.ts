/*
 * Keeps the service history of a garage vehicle: lists it by date and type, saves records and
 * deletes them. The records live in the services array of the vehicle that ownVehicle finds, and
 * the handlers change that vehicle directly. Dates stay in the app's form, "03/05/2026", and are
 * turned into ISO days only for comparing and sorting. Saving first checks the form, then the
 * vehicle and the record, and only then takes a new id.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { ownVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { DAY_MS } from '../world/days';
import type { ServiceRecord } from '../world/types';

const pageLength = 10;

const listQuery = z.object({
  dateRange: z.string().default('Last 90 Days'),
  pageNumber: z.coerce.number().int().positive().default(1),
  serviceType: z.string().optional(),
});

/**
 * A missing field counts as empty, so findErrors can report it in the customer's words instead of
 * the parser rejecting the request.
 */
const text = z.string().default('');
/**
 * Fields that aren't named here are dropped by the parser and never reach a saved record.
 */
const service = z.object({
  vehicleId: z.string(),
  serviceItemId: text,
  addingEmptyNewItem: z.enum(['true', 'false']),
  itemName: text,
  action: text,
  mileage: text,
  dateCompleted: text,
  vehicleCurrentMileage: text,
  additionalInfo: text,
  laborCost: text,
  laborProvider: text,
  otherCost: text,
  otherItem: text,
  partCost: text,
  partProvider: text,
  partNumber: text,
  brand: text,
});

/** Converts "03/05/2026" to "2026-03-05", which sorts by time. */
const toIsoDay = (date: string) => date.replace(/^(\d\d)\/(\d\d)\/(\d{4}).*$/, '$3-$1-$2');

/** The dates of a label that the app sends, such as "Last 90 Days", "2024" or "2015-2019". */
const rangeOf = (label: string, now: Date) => {
  // "2024" sets only the first group, so the range ends in the same year: 2024-01-01 to
  // 2024-12-31. "2015-2019" gives 2015-01-01 to 2019-12-31. Any other label means the last 90
  // days, with the open end "9999", which sorts after the ISO days of earlier years.
  const [, from, to = from] = /^(\d{4})(?:-(\d{4}))?$/.exec(label) ?? [];
  return from
    ? { from: `${from}-01-01`, to: `${to}-12-31` }
    : { from: new Date(now.getTime() - 90 * DAY_MS).toISOString().slice(0, 10), to: '9999' };
};

/** The errors in a service record, as texts for the customer. */
const findErrors = ({ itemName, mileage, dateCompleted }: z.infer<typeof service>) => [
  ...(itemName ? [] : ['Item Name is required.']),
  ...(/^\d+$/.test(mileage) ? [] : ['Mileage is required.']),
  ...(/^\d\d\/\d\d\/\d{4}$/.test(dateCompleted) ? [] : ['Date is required.']),
  // One day later is allowed, because in other time zones it may already be tomorrow.
  ...(new Date(toIsoDay(dateCompleted)).getTime() > Date.now() + DAY_MS
    ? ['The date of a service can’t be in the future.']
    : []),
];

const refuseUnknown = (c: Context<RetailerEnv>) =>
  refuse(c, 404, { code: '1310', key: 'serviceNotFound', message: 'We could not find this service.' });

export const serviceRoutes = new Hono<RetailerEnv>()
  .get('/ecomm/b2c/v1/currentUser/vehicles/:vehicleId/serviceHistory', (c) => {
    const vehicle = ownVehicle(c, c.req.param('vehicleId'));
    if (!vehicle) return refuseUnknown(c);
    const { dateRange, pageNumber, serviceType } = listQuery.parse(c.req.query());
    const { from, to } = rangeOf(dateRange, new Date());
    const found = (vehicle.services ?? []).filter(
      ({ dateCompleted, action }) =>
        toIsoDay(dateCompleted) >= from &&
        toIsoDay(dateCompleted) <= to &&
        (!serviceType || action === serviceType),
    );
    // The total counts the matches before paging. Page 2 is slice(10, 20), and a page after the
    // last one is empty.
    return c.json({
      totalCount: found.length,
      vehicleServiceHistory: found.slice((pageNumber - 1) * pageLength, pageNumber * pageLength),
    });
  })

  .post('/ecomm/b2c/v1/currentUser/vehicles/serviceHistory', async (c) => {
    const body = service.parse(await c.req.json());
    // A missing date gives only "Date is required.", because it converts to NaN, which is not
    // greater than any time. Form errors are sent with status 200, not as a refusal.
    const formExceptions = findErrors(body);
    if (formExceptions.length > 0) return c.json({ formExceptions });

    const vehicle = ownVehicle(c, body.vehicleId);
    const { vehicleId: _, serviceItemId, addingEmptyNewItem, vehicleCurrentMileage, mileage, ...rest } = body;
    // Leaves out the old version of the record. If the vehicle has a list and its length is
    // unchanged, no record has this id, and a change is refused below.
    const services = (vehicle?.services ?? []).filter(({ id }) => id !== serviceItemId);
    const isNew = addingEmptyNewItem === 'true';
    if (!vehicle || (!isNew && services.length === vehicle.services?.length)) return refuseUnknown(c);

    // The counter is shared by the whole world, also with the numbers of rewards accounts. It
    // moves on only after the checks.
    const id = isNew ? String(c.var.state.world.nextId++) : serviceItemId;
    const record: ServiceRecord = { id, mileageCompleted: mileage, ...rest };
    // Sorted with the newest first. The sort is stable, so the saved record comes before others of
    // the same day.
    vehicle.services = [record, ...services].sort((one, other) =>
      toIsoDay(other.dateCompleted).localeCompare(toIsoDay(one.dateCompleted)),
    );
    // The record may be an old one, so the mileage never goes down.
    vehicle.estimatedMileage = Math.max(vehicle.estimatedMileage ?? 0, Number(vehicleCurrentMileage));
    return c.json({ serviceItemId: id });
  })

  .delete('/ecomm/b2c/v1/currentUser/vehicles/:vehicleId/serviceHistory/:serviceId', (c) => {
    // An unknown vehicle and one without services both give an empty list and so a 404. Otherwise
    // this is the vehicle's own array, and splice changes the history itself.
    const { services = [] } = ownVehicle(c, c.req.param('vehicleId')) ?? {};
    const index = services.findIndex(({ id }) => id === c.req.param('serviceId'));
    if (index < 0) return refuseUnknown(c);
    services.splice(index, 1);
    return c.json({ serviceItemId: c.req.param('serviceId') });
  });
