/*
 * Answers a search for stores around a typed location. The handler checks the API key, then the
 * query, has the text turned into one point and asks for the stores within the radius of it. Each
 * store found appears in two lists of the reply, once with its details and once with its distance,
 * and the store number links the two entries.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { storeLocatorKey } from '../configuration/defaultConfig';
import type { ServiceEnv } from '../server/context';
import { toLocalTime } from '../world/days';
import { holidaysOf, hasHolidayHours } from '../world/holidays';
import { storesNear } from '../world/stores';
import type { OpeningHours, Store } from '../world/types';
import { findPlace } from './findPlace';

/**
 * Query values arrive as text, so the radius is coerced to a number. A missing, non-numeric, zero
 * or negative radius fails the parse.
 */
const query = z.object({
  location: z.string().min(1),
  radius: z.coerce.number().positive(),
  v: z.string(),
});

/** Writes hours as "07:30:21:00". */
const hoursText = ({ open, close }: OpeningHours) => `${open}:${close.replace('24:00', '00:00')}`;

const location = (store: Store, now: Date) => {
  // The year counts in the store's time zone: when it is already 1 January in UTC, a store in the
  // Americas can still be in the old year. Holidays of this year and the next are sent, so a reply
  // in December already has those of January.
  const year = Number(toLocalTime(now, store.timeZone).day.slice(0, 4));
  // A closed day is left out. Without any hours, the whole field is missing.
  const hours = store.hours.flatMap((today, index) => (today ? `${index + 1}:${hoursText(today)}` : []));
  return {
    id: store.storeNumber,
    address: store.address1,
    city: store.city,
    state: store.state,
    zip: store.zip,
    phone: store.phoneNumber,
    closed: { isClosed: !!store.isClosed },
    displayLat: store.latitude,
    displayLng: store.longitude,
    ...(hours.length > 0 && { hours: hours.join(',') }),
    ...(hasHolidayHours(store) && {
      holidayHours: [...holidaysOf(year), ...holidaysOf(year + 1)].map((holiday) => ({
        date: holiday.day,
        hours: holiday.hours ? hoursText(holiday.hours) : '',
        isRegularHours: false,
      })),
    }),
  };
};

/** Finds stores near a place. */
export const storeLocatorRoutes = new Hono<ServiceEnv>().get('/v2/accounts/me/locations/geosearch', (c) => {
  const refuse = (status: 400 | 401, message: string) =>
    c.json({ meta: { errors: [{ code: status, type: 'FATAL_ERROR', message }] }, response: {} }, status);
  if (c.req.query('api_key') !== storeLocatorKey) return refuse(401, 'Invalid API key');
  const parsed = query.safeParse(c.req.query());
  // Only the first problem is named, by its parameter, such as "radius".
  if (!parsed.success) return refuse(400, `Invalid parameter: ${parsed.error.issues[0]!.path.join('.')}`);

  const { stores } = c.var.state.world;
  const place = findPlace(parsed.data.location, stores);
  // An unknown place is no error: the reply then has a count of 0 and two empty lists.
  const found = place ? storesNear(place, parsed.data.radius) : [];
  return c.json({
    meta: { errors: [] },
    response: {
      count: found.length,
      locations: found.map(({ store }) => location(store, new Date())),
      locationDistances: found.map(({ store, distance }) => ({
        id: store.storeNumber,
        distanceMiles: distance,
      })),
    },
  });
});
