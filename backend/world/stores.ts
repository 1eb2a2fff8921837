/*
 * Parses a text table into the list of stores once, when the module is loaded, and searches that
 * list by distance. The last column of the table selects a set of opening hours by name, and the
 * state selects the time zone. `storesNear` rounds the distances to tenths of a mile before it
 * compares them with the range, so a store at 152.04 miles is still within the default range.
 */
import type { OpeningHours, Store } from './types';

/**
 * Index 0 is Sunday and the other six days share the same hours. A day without hours is null.
 */
const week = (sunday: OpeningHours | null, others: OpeningHours) => [
  sunday,
  ...Array.from({ length: 6 }, () => others),
];
/**
 * Midnight at the end of the day is written as 24:00, so that the closing time stays later than
 * the opening time.
 */
const allDay = { open: '00:00', close: '24:00' };

/**
 * The keys are the names in the last column of the table, and each name used there needs an entry
 * here. A closing time earlier than the opening time, such as 09:00 to 01:00, belongs to the next
 * day. A store that opens soon has no hours on any day, but doesn't count as closed for good.
 */
const hours: Record<string, Store['hours']> = {
  usual: week({ open: '09:00', close: '20:00' }, { open: '07:30', close: '21:00' }),
  long: week({ open: '08:00', close: '21:00' }, { open: '07:00', close: '22:00' }),
  'all night': week(allDay, allDay),
  'closed on Sundays': week(null, { open: '07:30', close: '20:00' }),
  'past midnight': week({ open: '09:00', close: '01:00' }, { open: '07:30', close: '01:00' }),
  'opens soon': Array.from({ length: 7 }, () => null),
};
/**
 * Stands in the column for the hours but isn't one of them. Such a store gets the usual hours and
 * is marked with `isClosed`.
 */
const closedForGood = 'closed for good';

/**
 * States that aren't listed get Central Time, so a store in a new state with another time zone
 * needs an entry here. Phoenix has its own zone because most of Arizona has no daylight saving
 * time.
 */
const timeZones: Record<string, string> = { AZ: 'America/Phoenix', CO: 'America/Denver' };

/**
 * Number, address, area code (none if the store has no phone), coordinates, and the name of the hours if they aren't
 * the usual ones.
 */
const table = `
  2107 | 7310 Dodge St, Omaha, NE 68114                  | 402 | 41.2595, -96.0245
  2115 | 4815 L St, Omaha, NE 68117                      | 402 | 41.2129, -95.9871  | all night
  2118 | 13220 W Maple Rd, Omaha, NE 68164               | 402 | 41.2930, -96.1190
  2121 | 14450 W Center Rd, Omaha, NE 68144              | 402 | 41.2340, -96.1370  | long
  2126 | 3020 N 90th St, Omaha, NE 68134                 | 402 | 41.2860, -96.0480
  2129 | 1015 Galvin Rd S, Bellevue, NE 68005            | 402 | 41.1430, -95.9180
  2124 | 6008 Ames Ave, Omaha, NE 68104                  | 402 | 41.3060, -96.0060  | closed for good
  2127 | 20110 W Dodge Rd, Elkhorn, NE 68022             | 402 | 41.2650, -96.2290  | opens soon
  2128 | 2330 S 24th St, Omaha, NE 68108                 | 402 | 41.2390, -95.9470  | past midnight
  2130 | 8520 S 71st Plz, Papillion, NE 68133            | 402 | 41.1760, -96.0210
  2132 | 2930 W Broadway, Council Bluffs, IA 51501       | 712 | 41.2619, -95.8866  | closed on Sundays
  2140 | 4740 O St, Lincoln, NE 68510                    | 402 | 40.8134, -96.6530
  2136 | 1240 E 23rd St, Fremont, NE 68025               |     | 41.4520, -96.4830
  2141 | 2801 Pine Lake Rd, Lincoln, NE 68516            | 402 | 40.7395, -96.6780
  2144 | 2250 N Webb Rd, Grand Island, NE 68803          | 308 | 40.9400, -98.3840  | closed on Sundays
  2151 | 3420 Merle Hay Rd, Des Moines, IA 50310         | 515 | 41.6235, -93.6975
  2152 | 5010 SE 14th St, Des Moines, IA 50320           | 515 | 41.5400, -93.5970
  2153 | 1725 Grand Ave, West Des Moines, IA 50265       | 515 | 41.5710, -93.7260
  2203 | 4110 Broadway Blvd, Kansas City, MO 64111       | 816 | 39.0530, -94.5900  | long
  2206 | 7800 Wornall Rd, Kansas City, MO 64114          | 816 | 38.9870, -94.5950
  2209 | 6320 NW Barry Rd, Kansas City, MO 64154         | 816 | 39.2460, -94.6600
  2212 | 4105 S Noland Rd, Independence, MO 64055        | 816 | 39.0510, -94.4130
  2221 | 9010 Metcalf Ave, Overland Park, KS 66212       | 913 | 38.9680, -94.6680
  2224 | 13505 S Mur-Len Rd, Olathe, KS 66062            | 913 | 38.8850, -94.7930
  2305 | 1290 S Broadway, Denver, CO 80210               | 303 | 39.6945, -104.9875 | long
  2308 | 4550 E Colfax Ave, Denver, CO 80220             | 303 | 39.7402, -104.9340
  2311 | 3805 Federal Blvd, Denver, CO 80211             | 303 | 39.7700, -105.0250
  2314 | 15200 E Iliff Ave, Aurora, CO 80014             | 303 | 39.6745, -104.8100
  2317 | 9800 W Colfax Ave, Lakewood, CO 80215           | 303 | 39.7405, -105.1030
  2320 | 2850 Iris Ave, Boulder, CO 80301                | 303 | 40.0365, -105.2580
  2326 | 3220 N Academy Blvd, Colorado Springs, CO 80917 | 719 | 38.8760, -104.7570
  2402 | 1610 E McDowell Rd, Phoenix, AZ 85006           | 602 | 33.4658, -112.0470 | long
  2405 | 4220 W Thomas Rd, Phoenix, AZ 85019             | 602 | 33.4800, -112.1500
  2408 | 10215 N Cave Creek Rd, Phoenix, AZ 85020        | 602 | 33.5800, -112.0500
  2411 | 1220 W Main St, Mesa, AZ 85201                  | 480 | 33.4150, -111.8560
  2414 | 3300 S Mill Ave, Tempe, AZ 85282                | 480 | 33.3930, -111.9400
  2417 | 5880 W Bell Rd, Glendale, AZ 85308              | 623 | 33.6390, -112.1850
  2501 | 3910 Lemmon Ave, Dallas, TX 75219               | 214 | 32.8150, -96.8080  | long
  2504 | 10110 Garland Rd, Dallas, TX 75218              | 214 | 32.8330, -96.6990
  2507 | 2210 W Jefferson Blvd, Dallas, TX 75208         | 214 | 32.7430, -96.8550
  2510 | 1820 Coit Rd, Plano, TX 75075                   | 972 | 33.0200, -96.7680
  2513 | 3310 N Belt Line Rd, Irving, TX 75062           | 972 | 32.8450, -96.9920
  2516 | 2900 W Berry St, Fort Worth, TX 76109           | 817 | 32.7060, -97.3600
  2519 | 1215 S Cooper St, Arlington, TX 76013           | 817 | 32.7230, -97.1150`;

/**
 * The first `trim` removes the line break at the start of the table, which would otherwise become
 * an empty store. `storesNear` maps this list to a new one before sorting, so the order here
 * doesn't change.
 */
export const stores: readonly Store[] = table
  .trim()
  .split('\n')
  .map((line) => {
    // The default applies only to rows that end after the coordinates. A store without a phone
    // must keep its empty cell, as 2136 does, or its coordinates would be read as the area code.
    const [storeNumber, address, areaCode, coordinates, opening = 'usual'] = line
      .split('|')
      .map((cell) => cell.trim());
    // The address needs exactly two commas, each followed by a space: street, city, then state and
    // postal code. A comma within the street would shift the city and the state.
    const [address1, city, stateAndZip] = address!.split(', ');
    const [state, zip] = stateAndZip!.split(' ');
    const [latitude, longitude] = coordinates!.split(', ').map(Number);
    // The last two digits of the store number complete the phone number, so store 2107 with area
    // code 402 gets (402) 555-0107. A store without an area code gets 0.
    return {
      storeNumber: storeNumber!,
      address1: address1!,
      city: city!,
      state: state!,
      zip: zip!,
      // Phone numbers with 555-01 are fictional.
      phoneNumber: areaCode ? `(${areaCode}) 555-01${storeNumber!.slice(2)}` : '0',
      latitude: latitude!,
      longitude: longitude!,
      timeZone: timeZones[state!] ?? 'America/Chicago',
      hours: hours[opening === closedForGood ? 'usual' : opening]!,
      isClosed: opening === closedForGood,
    };
  });

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** The distance in miles in a straight line. This is precise enough to choose a store. */
const milesBetween = (one: Place, other: Place) => {
  const north = toRadians(other.latitude - one.latitude);
  // Degrees of longitude get narrower away from the equator, which the cosine corrects. Near
  // Omaha, at about 41.26 degrees north, one degree east is about 52 miles, while one degree north
  // is about 69 miles.
  const east = toRadians(other.longitude - one.longitude) * Math.cos(toRadians(one.latitude));
  // Multiplying the angles by the radius of the Earth in miles gives the distance. The surface is
  // treated as flat, so the error grows with the distance.
  return 3959 * Math.hypot(north, east);
};

/**
 * Only coordinates are needed, so a store can be compared with any location, not just with another
 * store.
 */
type Place = Pick<Store, 'latitude' | 'longitude'>;

/** The nearest stores first, including closed ones. The default range is that of the app's search for a part. */
export const storesNear = (place: Place, miles = 152) =>
  stores
    .map((store) => ({ store, distance: Math.round(milesBetween(place, store) * 10) / 10 }))
    .filter(({ distance }) => distance <= miles)
    .sort((one, other) => one.distance - other.distance);
