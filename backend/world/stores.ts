import type { OpeningHours, Store } from './types';

const daily = (sunday: OpeningHours | null, others: OpeningHours) => [
  sunday,
  ...Array.from({ length: 6 }, () => others),
];
const allDay = { open: '00:00', close: '24:00' };

export const stores: readonly Store[] = [
  {
    storeNumber: '2107',
    address1: '7310 Dodge St',
    city: 'Omaha',
    state: 'NE',
    zip: '68114',
    phoneNumber: '(402) 555-0107',
    latitude: 41.2595,
    longitude: -96.0245,
    timeZone: 'America/Chicago',
    hours: daily({ open: '09:00', close: '20:00' }, { open: '07:30', close: '21:00' }),
  },
  {
    storeNumber: '2115',
    address1: '4815 L St',
    city: 'Omaha',
    state: 'NE',
    zip: '68117',
    phoneNumber: '(402) 555-0115',
    latitude: 41.2129,
    longitude: -95.9871,
    timeZone: 'America/Chicago',
    hours: daily(allDay, allDay),
  },
  {
    storeNumber: '2132',
    address1: '2930 W Broadway',
    city: 'Council Bluffs',
    state: 'IA',
    zip: '51501',
    phoneNumber: '(712) 555-0132',
    latitude: 41.2619,
    longitude: -95.8866,
    timeZone: 'America/Chicago',
    hours: daily(null, { open: '07:30', close: '20:00' }),
  },
];
