import { press, findText, waitUntilGone, startApp } from './phone';

test('a guest adds a part from a shelf to the cart', async () => {
  const backEnd = await startApp('guest with a vehicle and a store');
  await findText('2019 Honda');
  await press('Shop');
  await press('Wiper Blades');
  await press(/^Add to cart /);
  await findText('Added to cart!');
  await findText('Qty: 1');
  await press('Continue Shopping');
  await waitUntilGone('Added to cart!');
  await press(/^View .* in cart$/);
  expect(backEnd.requests().filter(({ path }) => path.endsWith('/order/v4/item'))).toMatchObject([
    { method: 'POST', body: { quantity: '1' } },
  ]);
});
