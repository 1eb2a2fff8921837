import { z } from 'zod';
import type { CurrentUserReply } from '../../src/core/session/wire';
import { userType } from '../session/pageHeader';
import type { Customer } from '../world/types';
import { states } from './states';

/** A customer as the app reads it, also after a change. */
export const toProfile = (customer: Customer): CurrentUserReply => {
  const { firstName, middleName, lastName, phone, address } = customer;
  return {
    id: customer.profileId,
    firstName,
    middleName,
    lastName,
    userType: String(userType(customer)),
    dateOfBirth: customer.dateOfBirth,
    email: customer.email,
    login: customer.email,
    gender: customer.gender,
    phone,
    secondaryPhoneNumber: '',
    customerID: `C${customer.profileId}`,
    loyaltyAccountAlerts: (customer.rewardsAlerts ?? []).map((alertType) => ({
      alertType,
      status: 'PROMPT',
    })),
    addresses: {
      items: address
        ? [{ ...address, country: 'US', firstName, middleName, lastName, phoneNumber: phone }]
        : [],
    },
    receivePromoAndSpecialEvents: customer.receivePromoAndSpecialEvents,
    receivePromoPrint: customer.receivePromoPrint ? '1' : '0',
  };
};

/** An empty text is valid, too. */
const emptyOr = (pattern: RegExp, message: string) =>
  z.string().refine((text) => text === '' || pattern.test(text), message);

const addressChange = z.object({
  address1: z.string(),
  address2: z.string(),
  city: z.string(),
  postalCode: emptyOr(/^\d{5}(-?\d{4})?$/, 'Please enter a valid ZIP Code.'),
  state: z.string().refine((code) => code === '' || code in states, 'Please choose a state.'),
  phoneNumber: emptyOr(/^\d{10}$/, 'Phone Number must be ten digits'),
});

const profileChange = z.object({
  addresses: z.tuple([z.object({ items: addressChange })]),
  email: z.email('Please enter a valid Email address.').optional(),
  firstName: z.string().max(40, 'Please enter a valid First Name').optional(),
  middleName: z.string().optional(),
  lastName: z.string().max(40, 'Please enter a valid Last Name').optional(),
  gender: z.enum(['female', 'male', 'unset']).optional(),
  dateOfBirth: z
    .string()
    .regex(/^\d\d\/\d\d\/\d{4}$/, 'Please enter a valid date of birth.')
    .optional(),
  password: z
    .string()
    .min(8, 'Your password must have between 8 and 32 characters.')
    .max(32, 'Your password must have between 8 and 32 characters.')
    .optional(),
  receivePromoAndSpecialEvents: z.boolean().optional(),
  receivePromoPrint: z.enum(['0', '1']).optional(),
});

/** Reads a change of the profile. Fields that it leaves out stay as they are. */
export const readProfileChange = (body: unknown): Partial<Customer> => {
  const { addresses, receivePromoPrint, ...change } = profileChange.parse(body);
  const { phoneNumber, ...address } = addresses[0].items;
  return {
    ...change,
    phone: phoneNumber,
    address: address.address1 ? address : undefined,
    ...(receivePromoPrint && { receivePromoPrint: receivePromoPrint === '1' }),
  };
};
