import { enter, goBack, press, see, startApp } from './phone';

test('a guest chooses a store', async () => {
  await startApp();
  await press('Store');
  await press('Set My Store');
  await enter('Enter City, State or Zip Code', 'Omaha, NE', { submitEditing: true });
  await see('Stores near "Omaha, NE"');
  await press('7310 Dodge St');
  await press('DONE');
  await see('Store set to 7310 Dodge St');
  await press('Store savings');
  await see('Deals & Savings');
  expect(await goBack()).toBe(true);
  await press('Change Selected Store');
  await see('Nearby Stores');
  expect(await goBack()).toBe(true);
});
