import { createServiceHistory } from './serviceHistory';
import type { Customer } from './types';

/** The password of all sample customers. */
export const samplePassword = 'Torque-2026';

/**
 * The sample customers:
 * - dana.whitfield@example.com: an online account without rewards, vehicle or store
 * - marcus.bell@example.com: a rewards member with a car and a store
 * - elena.ruiz@example.com: a rewards member with three vehicles, who can also sign in as "elena-ruiz"
 * - grace.osei@example.com: joined the rewards in a store, so her online account has no password yet
 */
export const createCustomers = (now: Date): Customer[] => [
  {
    profileId: '700104482',
    email: 'dana.whitfield@example.com',
    password: samplePassword,
    firstName: 'Dana',
    middleName: '',
    lastName: 'Whitfield',
    gender: 'unset',
    dateOfBirth: '',
    phone: '4025550163',
    receivePromoAndSpecialEvents: false,
    receivePromoPrint: false,
    shoppingData: { garage: [], cart: [], savedItems: [] },
  },
  {
    profileId: '700118930',
    email: 'marcus.bell@example.com',
    password: samplePassword,
    firstName: 'Marcus',
    middleName: 'J',
    lastName: 'Bell',
    gender: 'male',
    dateOfBirth: '04/17/1984',
    phone: '4025550128',
    address: {
      address1: '1816 N 49th Ave',
      address2: '',
      city: 'Omaha',
      state: 'NE',
      postalCode: '68104',
    },
    receivePromoAndSpecialEvents: true,
    receivePromoPrint: false,
    rewards: {
      rewardsId: '7104820036114528',
      person: {
        firstName: 'Marcus',
        lastName: 'Bell',
        phone: '4025550128',
        email: 'marcus.bell@example.com',
        postalCode: '68104',
      },
      activity: [],
    },
    shoppingData: {
      storeNumber: '2107',
      garage: [
        {
          vehicleId: '90041177',
          catalogVehicleId: '3301191',
          subModel: 'LX',
          vin: '19XBGAFX8KK216754',
          color: 'Blue',
          estimatedMileage: 61480,
          services: createServiceHistory(now, 2019, 61480),
        },
      ],
      preferredVehicleId: '90041177',
      cart: [],
      savedItems: [],
    },
  },
  {
    profileId: '700125671',
    email: 'elena.ruiz@example.com',
    userName: 'elena-ruiz',
    password: samplePassword,
    firstName: 'Elena',
    middleName: '',
    lastName: 'Ruiz',
    gender: 'female',
    dateOfBirth: '11/02/1976',
    phone: '7125550190',
    address: {
      address1: '24 Oakland Ave',
      address2: 'Apt 3',
      city: 'Council Bluffs',
      state: 'IA',
      postalCode: '51503',
    },
    receivePromoAndSpecialEvents: true,
    receivePromoPrint: true,
    rewards: {
      rewardsId: '7104913352880641',
      person: {
        firstName: 'Elena',
        lastName: 'Ruiz',
        phone: '7125550190',
        email: 'elena.ruiz@example.com',
        postalCode: '51503',
      },
      activity: [],
    },
    shoppingData: {
      storeNumber: '2132',
      garage: [
        {
          vehicleId: '90052301',
          catalogVehicleId: '1601154',
          subModel: 'XLT',
          vin: '1FTBXBFV7FK216750',
          nickName: 'Old Faithful',
          color: 'Red',
          estimatedMileage: 128950,
          services: createServiceHistory(now, 2015, 128950),
        },
        { vehicleId: '90052302', catalogVehicleId: '3201181', vin: '4T1BGAF32JK216753', color: 'White' },
        { vehicleId: '90052303', catalogVehicleId: '1803121', nickName: 'Weekend', estimatedMileage: 84210 },
      ],
      preferredVehicleId: '90052301',
      cart: [],
      savedItems: [],
    },
  },
  {
    profileId: '700131044',
    email: 'grace.osei@example.com',
    password: '',
    firstName: 'Grace',
    middleName: '',
    lastName: 'Osei',
    gender: 'unset',
    dateOfBirth: '',
    phone: '4025550147',
    receivePromoAndSpecialEvents: false,
    receivePromoPrint: false,
    rewards: {
      rewardsId: '7104638820175094',
      person: {
        firstName: 'Grace',
        lastName: 'Osei',
        phone: '4025550147',
        email: 'grace.osei@example.com',
        postalCode: '68106',
      },
      activity: [],
    },
    shoppingData: { garage: [], cart: [], savedItems: [] },
  },
];
