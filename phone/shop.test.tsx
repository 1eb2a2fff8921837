import { goBack, press, see, startApp } from './phone';

test('a member goes from the departments to a shelf that fits, narrows it and comes back', async () => {
  await startApp('member with many vehicles');
  await press('Shop');
  await see('2015 Ford F-150 XLT 5.0L V8');
  for (const name of ['Auto Parts', 'Brakes', 'Brake Pads']) await press(`${name} category`);
  await see('14 Results ');

  await press('Brand');
  await press('Tarrow (6)');
  await press('APPLY');
  await see('6 Results ');
  expect(await goBack()).toBe(true);
  await see('Brake Rotors');
});
