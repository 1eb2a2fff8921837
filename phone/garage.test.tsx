import { answerDialog, enter, goBack, press, findText, waitUntilGone, startApp } from './phone';

test('a guest adds vehicles, and Back closes the sheet, the tab and the app', async () => {
  await startApp();
  await findText('No Vehicle Selected');
  await press('Vehicle');
  await press('ADD VEHICLE');
  await findText('Please select an option below');
  expect(await goBack()).toBe(true);
  await waitUntilGone('Please select an option below');

  await press('ADD VEHICLE');
  await press('Search by Year, Make, Model and Engine');
  for (const choice of ['2019', 'Honda', 'Civic', 'LX']) await press(choice);
  await press('Add Vehicle');
  await findText('You are now shopping for 2019 Honda Civic LX');

  await press('Add new vehicle');
  await press('Input Your Vehicle Information Number');
  await enter('vin', '3VWBGAFX9DK000001');
  await press('ADD VEHICLE');
  await answerDialog(/Vin/i, 'OK');
  await enter('vin', '3VWBGAFX8DK000001');
  await press('ADD VEHICLE');
  await findText('You are now shopping for 2013 Volkswagen Jetta');

  expect(await goBack()).toBe(true);
  await press('Shop');
  await press('Change');
  await findText('MANAGE VEHICLES');
  expect(await goBack()).toBe(true);
  expect(await goBack()).toBe(true);
  expect(await goBack()).toBe(false);
});
