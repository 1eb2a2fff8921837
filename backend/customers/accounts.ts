/*
 * Checks the form for a new online account and turns it into a customer with a rewards account.
 * openAccount makes no checks of its own: its callers first parse the form with newAccount and ask
 * whether the e-mail address is taken, and a membership that they pass in is linked as it is.
 */
import { z } from 'zod';
import { linkMembership, openMembership } from '../memberships/memberships';
import { createEmptyShoppingData } from '../server/sessions';
import type { Customer, RewardsMembership, World } from '../world/types';
import { newPassword } from './credentials';

/**
 * The hyphen after A-Z is literal, so "Anne-Marie" and "O'Neil" pass, but "J" is too short and
 * "José" has a letter outside the ranges.
 */
const name = (message: string) => z.string().regex(/^[a-zA-Z-'~ ]{2,30}$/, message);

const contact = z.object({
  postalCode: z.string().regex(/^\d{5}$/, 'Please enter a valid ZIP Code.'),
  phoneNumber: z.string().regex(/^\d{10}$/, 'Phone Number must be ten digits'),
});

/** The fields of the form for a new online account. */
export const newAccount = z.object({
  email: z.email('Please enter a valid Email address.'),
  firstName: name('Please enter a valid First Name'),
  lastName: name('Please enter a valid Last Name'),
  password: newPassword,
  addresses: z.tuple([z.object({ items: contact })]),
  rewardsNumber: z.string().optional(),
  googleRecaptchaToken: z.string().optional(),
});

/** Opens an online account. A customer without a rewards account gets one, too. */
export function openAccount(
  world: World,
  { email, firstName, lastName, password, addresses }: z.infer<typeof newAccount>,
  membership?: RewardsMembership,
) {
  const { phoneNumber: phone, postalCode } = addresses[0].items;
  // A nextId of 42 gives the profile 700200042 and leaves 43 for the next one.
  const customer: Customer = {
    profileId: `7002${String(world.nextId++).padStart(5, '0')}`,
    email,
    password,
    firstName,
    middleName: '',
    lastName,
    gender: 'unset',
    dateOfBirth: '',
    phone,
    receivePromoAndSpecialEvents: false,
    receivePromoPrint: false,
    shoppingData: createEmptyShoppingData(),
  };
  world.customers.push(customer);
  const person = { firstName, lastName, phone, email, postalCode };
  linkMembership(world, customer, membership ?? openMembership(world, person));
  return customer;
}
