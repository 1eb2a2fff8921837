import { goBack, press, findText, startApp } from './phone';

test('a customer opens the deals of a part and adds one to the cart', async () => {
  await startApp('guest with a vehicle and a store');
  await press('Shop');
  await press('Oil Filters');
  await press('Dustwell Oil Filter');
  await press('1 Deal Available');
  await press('GET DEAL');
  await press('Swap Item Dustwell Oil Filter');
  await press('Purelane Extended Life Oil Filter');
  await press('Update Item');
  await press('Add to cart');
  await findText('$35.73');
  expect(await goBack()).toBe(true);
  await findText('Product Description');
});
