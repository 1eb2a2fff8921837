import { answerDialog, goBack, press, findText, waitUntilGone, startApp } from './phone';

test('a customer opens the barcode of one order and cancels another one', async () => {
  await startApp('member with a vehicle and a store');
  await press('Account');
  await press('Order History');
  await press(/^Ready for Pick up/);
  await press('View Pick Up Barcode');
  await findText('Pick Up Instructions');
  expect(await goBack()).toBe(true);
  await press('back-button');
  await press(/^PROCESSING/);
  await press(/^Cancel Order of/);
  await answerDialog(/Are you sure/, 'Cancel Order');
  await findText('CANCELLED');
  await waitUntilGone('Loading');
});
