import { upcOf } from '../backend/world/catalogue/products';
import { enter, goBack, press, scan, findText, startApp } from './phone';

test('a member opens a shelf from the categories, filters it, searches and scans', async () => {
  await startApp('member with many vehicles');
  await press('Shop');
  await findText('2015 Ford F-150 XLT 5.0L V8');
  for (const name of ['Auto Parts', 'Brakes', 'Brake Pads']) await press(`${name} category`);
  await findText('14 Results ');

  await press('Brand');
  await press('Tarrow (6)');
  await press('APPLY');
  await findText('6 Results ');
  expect(await goBack(2)).toBe(true);
  await press('Brake Pads category');
  await findText('14 Results ');

  await press('Find parts and products');
  await enter('Text input field', 'wiper blades', { submitEditing: true });
  await findText(/Wiper Blade, /);

  await press('Find parts and products');
  await press('scan-to-search');
  await scan('upc_a', upcOf({ sku: '97392634' }));
  await findText(/97392634/);
});
