import { goBack, press, findText, startApp } from './phone';

test('a product page opens its photos, its videos and the other parts for the job', async () => {
  await startApp('guest with a vehicle and a store');
  await press('Shop');
  await press('Brake Pads');
  await press('Granite Stop Ceramic Brake Pads, Front');
  await findText('Product Description');
  await findText('Price');

  await press('Enlarge the pictures');
  await findText('Pinch or double tap to see more detail.');
  await press('Close');
  await press('Play the videos');
  await findText('Tap to play video');
  await press('Close');

  await press(/^SUBTOTAL/);
  await findText(/Product quantity may need to be increased/);
  expect(await goBack()).toBe(true);
  await findText('14 Results ');
});
