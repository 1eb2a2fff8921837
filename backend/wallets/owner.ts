/** The customer in the wallets' accounts. The phone number and the ZIP code have the wallets' formats. */
export const owner = {
  firstName: 'Robin',
  lastName: 'van Aalst',
  email: 'robin.vanaalst@example.com',
  phone: '+1 402-555-0142',
  street: '1408 Farnam St',
  extension: 'Apt 4',
  city: 'Omaha',
  state: 'NE',
  postalCode: '68102-2317',
};
