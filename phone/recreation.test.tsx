import { recreateActivity, enter, goBack, press, findText, startApp } from './phone';

test('the shop works after Android has recreated its activity', async () => {
  await startApp('member with a full cart');
  await press('Shop');
  await press('Cart, 7 items');
  await findText('Order Summary');
  recreateActivity({ isOldDestroyed: true });
  await press('Shop');
  await findText('2015 Ford F-150 XLT 5.0L V8');
  await press('Find parts and products');
  await enter('Text input field', 'wiper blades', { submitEditing: true });
  await findText(/Wiper Blade, /);
  recreateActivity({ isOldDestroyed: false });
  await press('Shop');
  expect(await goBack()).toBe(true);
  await press('Cart, 7 items');
  await findText('Order Summary');
});
