import { answerDialog, enter, press, findText, startApp } from './phone';

test('a guest enters an address and a rewards ID, and pays with Google Pay', async () => {
  const backEnd = await startApp('guest ready to check out');
  await press('Shop');
  await press('Cart, 3 items');
  await press('Checkout');
  const address = {
    'First Name': 'Ann',
    'Last Name': 'Lee',
    'Phone Number': '4025550188',
    Email: 'ann@example.com',
    'Address 1': '1 Main St',
    'Zip Code': '68104',
    City: 'Omaha',
  };
  for (const [name, text] of Object.entries(address)) await enter(`${name} required`, text);
  await press('State Picker');
  await press('NE');
  await press('CONTINUE');
  await press('KEEP THIS ADDRESS');
  await press('Open Add Kestrova Rewards');
  await press('Enter My ID');
  await enter('Kestrova Rewards Membership ID', '7104550012873316');
  await press('APPLY');
  await findText('7104550012873316');
  await press('Google Pay payment option');
  await press('Buy with Google Pay button');
  await answerDialog('Google Pay', 'Pay');
  await findText('Thank you for your order!');
  expect(backEnd.state.world.orders.at(-1)?.payments).toMatchObject([{ method: 'VISA' }]);
});
