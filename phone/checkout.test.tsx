import { enter, press, see, startApp } from './phone';

test('a customer pays for a part by card and is thanked', async () => {
  const backEnd = await startApp('member with a vehicle and a store');
  await see('2019 Honda Civic LX 2.0L 4 cyl');
  await press('Shop');
  await press('Wiper Blades');
  await press(/^Add to cart /);
  await press('View Cart and Checkout');
  await press('Checkout');
  await see('Payment & Review');
  await enter('Card Number', '4111111111111111');
  await enter('Expiration Date format Month 2 digits Year 2 digits', '931');
  await enter('Security Code', '123');
  await press('Complete Purchase');
  await see('Thank you for your order!');
  expect(backEnd.state.world.orders.at(-1)?.payments).toMatchObject([{ method: 'VISA', lastDigits: '1111' }]);
});
